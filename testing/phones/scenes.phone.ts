import { Platform } from 'react-native';
import { lostWindows } from '../iosWindows';
import { outsideHosts, sandbox } from '../sandbox';
import { run } from '../soundness/run';
import { SCENES } from '../soundness/scenes/all';
import { until } from '../soundness/steps';
import { layoutEngine } from '../soundness/wholeApp';
import { INPUTS } from './inputs';
import { flaws, reachFor, settleLayout } from './layout/settle';
import { crashes } from './nativeModule';

Object.assign(layoutEngine, { settle: settleLayout, reachFor });

test.each(Object.entries({ ...SCENES, ...INPUTS }).filter(([, { os = Platform.OS }]) => os === Platform.OS))(
  '%s',
  async (_, scene) => {
    expect((await run(scene)).stuck).toBeUndefined();
    // Some scenes end without a view that shows it: what the phone reported has led to its requests.
    for (const operation of [...(scene.uses ?? []), ...(scene.needs ?? [])])
      await until(`a request to ${operation}`, () => sandbox.requests(operation).length > 0);
    const faults = [...crashes.splice(0), ...lostWindows.splice(0), ...outsideHosts.splice(0), ...flaws];
    flaws.clear();
    expect(faults).toEqual([]);
  },
);
