/*
 * Works out which status a flight shows from its plan and the minutes left until its time, and
 * turns that into the label, colour and blinking that the app receives. `statusOf` makes the
 * choice, and `statusFields` looks up the wording and colour.
 */
import type { PlannedFlight } from './plan';

const STATUSES = {
  on_time: ['green', 'On time'],
  estimated_at: ['red', 'New time'],
  delayed: ['red', 'Delayed'],
  canceled: ['red', 'Cancelled'],
  diverted_to: ['red', 'Diverted'],
  gate_is_open: ['primaryColor', 'Boarding soon'],
  boarding: ['green', 'Boarding'],
  final_call: ['red', 'Final call'],
  gate_closed: ['red', 'Gate closed'],
  departed: ['darkGray', 'Departed'],
  landed_at: ['green', 'Landed'],
  at_gate: ['green', 'At gate'],
  first_baggage_on_belt: ['primaryColor', 'Bags on belt'],
  last_baggage_on_belt: ['darkGray', 'Bags delivered'],
} as const;

/** The fallback source names colours by value, and its texts are not translated. */
const FALLBACK_COLORS = { green: '#1B7F4B', red: '#C62F3B', primaryColor: '#13579A', darkGray: '#5B6472' };

type Status = keyof typeof STATUSES;
type Stage = [untilMinutesAhead: number, status: Status];

/**
 * The first stage whose limit is not below the minutes left wins, so the limits must rise. At 15
 * minutes, -5 and 10 are passed over and 20 gives `final_call`.
 */
const DEPARTURE_STAGES: Stage[] = [
  [-5, 'departed'],
  [10, 'gate_closed'],
  [20, 'final_call'],
  [40, 'boarding'],
  [55, 'gate_is_open'],
];
const ARRIVAL_STAGES: Stage[] = [
  [-50, 'last_baggage_on_belt'],
  [-20, 'first_baggage_on_belt'],
  [-8, 'at_gate'],
  [0, 'landed_at'],
];

const LONG_DELAY_MINUTES = 90;
const ON_TIME_FROM_MINUTES = 6 * 60;

function statusOf(flight: PlannedFlight, minutesAhead: number): Status | undefined {
  if (flight.isCancelled) return 'canceled';
  if (flight.divertedTo) return 'diverted_to';
  const stage = (flight.arrival ? ARRIVAL_STAGES : DEPARTURE_STAGES).find(([until]) => minutesAhead <= until);
  if (stage) return stage[1];
  // A delay shows only before the first stage begins. One of 90 minutes still counts as
  // `estimated_at`, 91 as `delayed`.
  if (flight.delayMinutes) return flight.delayMinutes > LONG_DELAY_MINUTES ? 'delayed' : 'estimated_at';
  // More than six hours ahead, a punctual flight has no status, which `statusFields` sends as
  // nulls.
  return minutesAhead <= ON_TIME_FROM_MINUTES ? 'on_time' : undefined;
}

export function statusFields(flight: PlannedFlight, minutesAhead: number, isFallbackSource: boolean) {
  const status = statusOf(flight, minutesAhead);
  if (!status) return { statusLabel: null, statusColor: null, statusIsBlink: false };
  const [color, text] = STATUSES[status];
  return {
    statusLabel: `flight_status_${status}`,
    statusColor: color,
    statusIsBlink: status === 'final_call',
    ...(isFallbackSource && { votaStatusLabel: text, votaStatusColor: FALLBACK_COLORS[color] }),
  };
}
