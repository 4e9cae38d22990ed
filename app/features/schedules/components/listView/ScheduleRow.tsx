/*
 * Turns one row of a transport list into what is drawn for it: a card, a disclaimer or a date
 * heading. An `id` row carries no record, so the card component picked by the transport type looks
 * it up in that type's atom. Dates of coaches and ferries become plain separators, while those of
 * flights become group headers with a count.
 */
import { flightsAtom } from '@tarvo/core/domains/flights/flightAtoms';
import { coachesAtom } from '@tarvo/core/domains/schedules/coaches/coachAtoms';
import { ferriesAtom } from '@tarvo/core/domains/schedules/ferries/ferryAtoms';
import type { TransportListRow } from '@tarvo/core/domains/schedules/listAtoms';
import type { TransportType } from '@tarvo/core/domains/timetables/scheduleStore';
import { memo } from '@tarvo/ui/memo';
import { useAtomValue } from 'jotai';
import type { UntrackRequest } from '../../hooks/useFlightTrackButton';
import { CoachListCard } from '../cards/CoachListCard';
import { FerryListCard } from '../cards/FerryListCard';
import { FlightListCard } from '../cards/FlightListCard';
import { DisclaimerRow } from '../ListLayer';
import { DateGroupHeader, DateSeparator } from './DateGroupHeader';
import type { RowLayout } from './useRowLayout';

interface CardRowProps {
  id: string;
  testID: string;
  onRequestUntrackWhenLinked?: UntrackRequest;
}

/**
 * The lookup gives undefined when the map is not there or lacks the id, and the card is then
 * rendered without an item. Flights alone pass `onRequestUntrackWhenLinked` on.
 */
function FlightTransportInfoCard({ id, ...card }: CardRowProps) {
  return <FlightListCard {...card} item={useAtomValue(flightsAtom).idMap?.[id]} />;
}

function CoachTransportInfoCard({ id, testID }: CardRowProps) {
  return <CoachListCard item={useAtomValue(coachesAtom).idMap?.[id]} testID={testID} />;
}

function FerryTransportInfoCard({ id, testID }: CardRowProps) {
  return <FerryListCard item={useAtomValue(ferriesAtom).idMap?.[id]} testID={testID} />;
}

/**
 * Wrapped once at module level. Calling `memo` during a render would make a new component type
 * each time and remount the cards.
 */
const CARD_ROWS = {
  flight: memo(FlightTransportInfoCard),
  coach: memo(CoachTransportInfoCard),
  ship: memo(FerryTransportInfoCard),
};

interface ScheduleRowProps extends Omit<CardRowProps, 'id'> {
  type: TransportType;
  row: TransportListRow;
  index: number;
  layout: RowLayout;
  showCount: boolean;
}

export function ScheduleRow({ type, row, index, layout, showCount, ...card }: ScheduleRowProps) {
  const CardRow = CARD_ROWS[type];
  if (row.type === 'id') return <CardRow {...card} id={row.value} />;
  if (row.type === 'disclaimer') return <DisclaimerRow text={row.value} />;
  if (type !== 'flight') return <DateSeparator text={row.value} />;
  // The header above the list shows this date.
  if (index === 0 || row.value === layout.stickyGroup?.date) return null;

  // A group is found by the index of its date row, so `index` must count in the same rows that the
  // layout was built from. A date without a group counts 0.
  const count = layout.groups.find((group) => group.startIndex === index)?.count ?? 0;
  return <DateGroupHeader date={row.value} count={count} showCount={showCount} />;
}
