import { Platform } from 'react-native';
import { run } from '../soundness/failEachOperation';
import { CAR_PARK } from '../soundness/scenes/carPark';
import { MEMBER } from '../soundness/scenes/member';
import { MESSAGES } from '../soundness/scenes/messages';
import { START } from '../soundness/scenes/start';
import { TAGS } from '../soundness/scenes/tags';
import { TRAVEL } from '../soundness/scenes/travel';
import { VALET } from '../soundness/scenes/valet';
import { crashes } from './nativeModule';

const SCENES = { ...START, ...TRAVEL, ...MEMBER, ...MESSAGES, ...TAGS, ...CAR_PARK, ...VALET };

test.each(Object.entries(SCENES).filter(([, { os = Platform.OS }]) => os === Platform.OS))(
  '%s',
  async (_, scene) => {
    expect(await run(scene)).toBeUndefined();
    expect(crashes.splice(0)).toEqual([]);
  },
);
