/*
 * Checks the flight days that the form starts with: the booked ones while the stay is as booked,
 * and the stay's own first and last day once it has changed.
 */
import { initialFormValues } from './detailsForm';

/**
 * Noon at +08:00 corresponds to the "1200" in the booked times, so the 20th to the 26th counts as
 * the same stay.
 */
const at = (day: string) => new Date(`2026-12-${day}T12:00+08:00`);
const booked = {
  entryDateTime: '202612201200',
  exitDateTime: '202612261200',
  departureDate: '20261221',
  arrivalDate: '20261225',
};

test.each([
  ['26', '2026-12-21', '2026-12-25'],
  ['28', '2026-12-20', '2026-12-28'],
])('with the exit on day %s the flights are on %s and %s', (exit, departure, arrival) => {
  const stay = { entryDate: at('20'), exitDate: at(exit) };
  expect(initialFormValues(booked, stay, false)).toMatchObject({
    departureFlight: { date: departure },
    arrivalFlight: { date: arrival },
  });
});
