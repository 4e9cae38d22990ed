/*
 * Checks which status text wins. The bot says 'Delayed' in both cases, so 'All Baggage Delivered'
 * can come only from the record's label, and 'Delayed' appears once that label is undefined.
 */
import { aFlight } from '@tarvo/testing/flights';
import { renderHookInApp } from '@tarvo/testing/render';
import { useFlightTicket } from './useFlightTicket';

test.each([
  ['flight_status_last_baggage_on_belt', 'All Baggage Delivered'],
  [undefined, 'Delayed'],
])('a flight whose record says %s is %s, whatever the bot said then', async (statusLabel, text) => {
  const flight = aFlight('F1', { arrival: true, statusLabel });
  const { result } = await renderHookInApp(() => useFlightTicket({ gate_status: 'Delayed' }, flight));
  expect(result.current.status).toMatchObject({ text });
});
