/*
 * Lets the simulated indoor map be steered from a panel and through the device handle. Both work
 * on the same `simulatedIndoorMap`, so what is set here is what the app's next call to the map
 * reads. Events come from here too: from a change of place or from the beacon button.
 */
import { defineControls } from '../simulator/controls';
import { Action, Choice, Switch } from '../simulator/panelInputs';
import { simulatedIndoorMap } from './index.web';
import type { ProximityMessage } from './types';

declare module '../simulator/controls' {
  interface DeviceHandle {
    indoorMap: typeof simulatedIndoorMap;
  }
}

const SAMPLE_MESSAGE: ProximityMessage = {
  titles: {
    en: 'The sky garden is near',
    'zh-Hant': '空中花園就在附近',
    'zh-Hans': '空中花园就在附近',
    ja: 'スカイガーデンはすぐ近くです',
    ko: '스카이 가든이 근처에 있습니다',
  },
  messages: {
    en: 'Get some fresh air before you fly, two minutes from here.',
    'zh-Hant': '步行兩分鐘，登機前呼吸新鮮空氣。',
    'zh-Hans': '步行两分钟，登机前呼吸新鲜空气。',
    ja: 'ここから徒歩2分。ご搭乗前に外の空気をどうぞ。',
    ko: '도보 2분 거리에서 탑승 전 맑은 공기를 즐겨 보세요.',
  },
};

const { emit, isAtAirport, hasOptionalCalls } = simulatedIndoorMap;

export default defineControls({
  section: 'Indoor map',
  handle: { indoorMap: simulatedIndoorMap },
  // The simulated GPS check only returns the value and emits nothing, so without this subscription
  // the app would not hear of a move.
  install() {
    isAtAirport.subscribe((isInside) =>
      emit({ type: isInside ? 'EventType_EnterAirport' : 'EventType_ExitAirport' }),
    );
  },
  // Choosing "old" sets `hasOptionalCalls` to false, and `setMapInitEnabled` and
  // `isAtAirportByGps` are then undefined on the module.
  Panel: () => (
    <>
      <Switch label="At the airport" value={isAtAirport} />
      <Choice
        label="Map module"
        value={hasOptionalCalls}
        options={[true, false]}
        names={['current', 'old']}
      />
      <Action
        label="Walk past a beacon"
        onPress={() => emit({ type: 'EventType_ProximityDetected', message: SAMPLE_MESSAGE })}
      />
    </>
  ),
});
