/*
 * Checks the carousel's timing under fake timers: the regular step, the fall back to the first
 * slide when items are dropped, and the pause while another screen is in front.
 */
import { goBack, navigationRef } from '@tarvo/core/navigation/navigationRef';
import { renderInApp } from '@tarvo/testing/render';
import { renderInStack } from '@tarvo/testing/renderStack';
import { passTime } from '@tarvo/testing/steps';
import { act, screen } from '@testing-library/react-native';
import { FlightCarousel } from './FlightCarousel';

beforeEach(() => jest.useFakeTimers());

const slides = (...codes: string[]) =>
  codes.map((flightCode) => ({ airlineCode: '', airlineName: '', flightCode }));
const CodeShare = () => <FlightCarousel items={slides('Q7101', 'ZP501')} />;
/**
 * Three digits in a row match flight codes alone, as the names are empty. The query fails on two
 * matches, so it relies on the other slide being hidden from accessibility.
 */
const shownCode = () => screen.getByText(/\d{3}/).props.children;

// The period is the default rest of 3000 ms plus 500 ms of movement. The slide counts as changed
// only when the movement ends, so at 3400 ms the first is still the current one.
test('moves on every 3.5 seconds, and starts over after the last slide', async () => {
  await renderInApp(<CodeShare />);
  await passTime(3400);
  expect(shownCode()).toBe('Q7101');
  await passTime(100);
  expect(shownCode()).toBe('ZP501');
  await passTime(3500);
  expect(shownCode()).toBe('Q7101');
});

test('returns to the first slide when the one shown is dropped', async () => {
  await renderInApp(<FlightCarousel items={slides('Q7101', 'ZP501')} />);
  await passTime(3500);
  await screen.rerender(<FlightCarousel items={slides('Q7101')} />);
  // Slide 1 no longer exists, so the move back starts without the usual rest and needs just its
  // 500 ms.
  await passTime(500);
  expect(shownCode()).toBe('Q7101');
});

test('stays where it is behind another screen', async () => {
  await renderInStack('FlightInfoScreen', CodeShare, { leadsTo: ['SettingsScreen'] });
  await passTime(3500);
  await act(() => navigationRef.navigate('SettingsScreen'));
  await passTime(3500);
  await act(goBack);
  expect(shownCode()).toBe('ZP501');
  // The rest starts afresh on return, so a full period passes before the next step.
  await passTime(3500);
  expect(shownCode()).toBe('Q7101');
});
