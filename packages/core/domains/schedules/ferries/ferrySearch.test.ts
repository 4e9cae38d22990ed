/*
 * Checks which suggestions a text brings for two ferries and which of the two those suggestions
 * keep. Each row seeds the agent and port tables, renders the config and hands the ferries over as
 * a store argument, so ferriesAtom is not filled. The ferries differ in number, arrival port and
 * code share, which lets a row single one out.
 */
import type { OperatingFerry } from '@tarvo/api/records';
import { renderHookInApp } from '@tarvo/testing/render';
import { useSprintfTranslation } from '../../../language/useSprintfTranslation';
import { globalStore } from '../../../storage/globalStore';
import type { FlightSuggestion } from '../suggestions';
import { createFerryConfig } from './createFerryConfig';
import { ferryAgentMetaAtom, ferryPortMetaAtom } from './ferryAtoms';
import { useSuggestionSearch } from './useSuggestionSearch';

const own: OperatingFerry = {
  id: 'own',
  arrival: false,
  operatingAgent: 'TD',
  operatingAgentFerryNumber: 'TD7',
  departurePort: 'MRV',
  arrivalPort: 'PLM',
  displayDate: '2031-05-10',
  displayTime: '10:00',
  scheduledTimestamp: 0,
};
const shared: OperatingFerry = {
  ...own,
  id: 'shared',
  operatingAgentFerryNumber: 'TD8',
  arrivalPort: 'KOS',
  codeShareFerries: [{ codeShareAgent: 'GWX', codeShareFerryNumber: 'GW80' }],
};

// For "8", TD8 holds the digit at index 2, which lifts priority 1 to 3, and the code share GW80
// goes from 2 to 4. "pier" starts neither name nor city but lies at index 9 of the name, the
// fourth rung.
test.each([
  ['td7', ['TD7 1@0'], ['own']],
  ['8', ['TD8 3@2', 'GW80 4@2'], ['shared']],
  ['gw', ['GW80 2@0', 'Gull Lines 3@0'], ['shared']],
  ['gull', ['Gull Lines 2@0'], ['shared']],
  ['plm', ['Pellomar Pier 1@0'], ['own']],
  ['pier', ['Pellomar Pier 4@9'], ['own']],
  ['コス', ['KOS 2@0'], ['shared']],
  ['カモメ', ['Gull Lines 2@0'], ['shared']],
  [' ', [], []],
])('"%s" suggests %j and keeps %j', async (text, suggested, kept) => {
  globalStore.set(ferryAgentMetaAtom, {
    en: { GWX: { code: 'GWX', name: 'Gull Lines' } },
    ja: { GWX: { code: 'GWX', name: 'カモメ汽船' } },
  });
  // KOS has only a Japanese name, so コス finds it but the code is displayed.
  globalStore.set(ferryPortMetaAtom, {
    en: { PLM: { code: 'PLM', name: 'Pellomar Pier' } },
    ja: { KOS: { code: 'KOS', name: 'コス港' } },
  });
  const { result } = await renderHookInApp(() =>
    createFerryConfig({}, useSprintfTranslation().t, useSuggestionSearch()),
  );
  const keyMap = result.current.getSearchKeyMap(text, { byDate: null, idMap: { own, shared } }) ?? {};
  const found: FlightSuggestion[] = Object.values(keyMap).flatMap((entry) => entry ?? []);
  const matching = [own, shared].filter((ferry) =>
    result.current.filterMatchers.matchKeyword(ferry, keyMap, ''),
  );

  expect(
    found.map(({ display, priority, queryMatchIndex }) => `${display} ${priority}@${queryMatchIndex}`),
  ).toEqual(suggested);
  expect(matching.map(({ id }) => id)).toEqual(kept);
});
