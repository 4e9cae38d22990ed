/*
 * Checks how long a saved persona lasts, and that a write from an outdated render keeps what was
 * stored since. The first test moves a fake clock to the exact expiry and one millisecond beyond
 * it.
 */
import { renderHookInApp } from '@tarvo/testing/render';
import { act } from '@testing-library/react-native';
import { DAY_MS } from '../../../dates/units';
import { globalStore } from '../../../storage/globalStore';
import { personaAtom } from './personaAtom';
import { selectedPersonaInitialValue } from './selectedPersonaAtom';
import { usePersonaData } from './usePersonaData';

const FAMILY = { id: 'family', persona: 'Family', carousels: [] };
const NOW = Date.UTC(2031, 4, 10);

// Undefined and null both fall back to seven days, but 0 is a validity of its own: the choice
// outlives the instant in which it was made, and is gone a millisecond later.
test.each([
  [undefined, 7],
  [null, 7],
  [0, 0],
  [30, 30],
])(
  'with a validity of %s a choice lasts %i days to the millisecond',
  async (daysPersonaSelectionValid, days) => {
    jest.useFakeTimers({ now: NOW });
    globalStore.set(personaAtom, { en: { personaList: [FAMILY], daysPersonaSelectionValid } });
    const { result } = await renderHookInApp(usePersonaData);
    // Puts the clock back in case rendering moved it on, because the expiry is counted from the
    // moment of saving.
    jest.setSystemTime(NOW);
    await act(() => result.current.saveSelectedPersona(FAMILY, 'arrival', true));

    // At the expiry itself the choice still holds, since only a later time counts as past.
    jest.setSystemTime(NOW + days * DAY_MS);
    await act(() => result.current.clearExpiredPersona());
    expect(result.current.selectedPersonaData.persona).toEqual(FAMILY);

    jest.setSystemTime(NOW + days * DAY_MS + 1);
    await act(() => result.current.clearExpiredPersona());
    expect(result.current.selectedPersonaData).toEqual(selectedPersonaInitialValue);
  },
);

test('a caller that has not yet seen a choice does not overwrite it', async () => {
  const { result } = await renderHookInApp(usePersonaData);
  // Keeps the functions of the first render, which knew of no persona.
  const stale = result.current;
  await act(() => result.current.saveSelectedPersona(FAMILY, null, true));
  // If this write were built on the selection of its own render, it would set the persona back to
  // null and isUserLastAction to false.
  await act(() => stale.setCategoryBaseOnArrival(true));

  expect(result.current.selectedPersonaData).toMatchObject({
    persona: FAMILY,
    category: 'arrival',
    isUserLastAction: true,
  });
});
