import { passTime } from '@tarvo/testing/steps';
import { render, screen } from '@testing-library/react-native';
import { FlightCarousel } from './FlightCarousel';

beforeEach(() => jest.useFakeTimers());

const slides = (...codes: string[]) =>
  codes.map((flightCode) => ({ airlineCode: '', airlineName: '', flightCode }));
const shownCode = () => screen.getByText(/\d{3}/).props.children;

test('moves on every 3.5 seconds, and starts over after the last slide', async () => {
  await render(<FlightCarousel items={slides('Q7101', 'ZP501')} />);
  await passTime(3400);
  expect(shownCode()).toBe('Q7101');
  await passTime(100);
  expect(shownCode()).toBe('ZP501');
  await passTime(3500);
  expect(shownCode()).toBe('Q7101');
});

test('returns to the first slide when the one shown is dropped', async () => {
  await render(<FlightCarousel items={slides('Q7101', 'ZP501')} />);
  await passTime(3500);
  await screen.rerender(<FlightCarousel items={slides('Q7101')} />);
  await passTime(500);
  expect(shownCode()).toBe('Q7101');
});
