/*
 * Decides which kinds of tags can be followed on a flight, then filters and orders a member's tags
 * by that. The airports' flags are reduced to one support value, against which each tag's model is
 * compared.
 */
import type { Airport, LuggoTag, OperatingFlightSegment } from '@tarvo/api/records';
import { compareTexts } from '../../lists/alphabeticalSorter';
import { isTagLinked } from './linkStatus';
import { isLuggoPro } from './tagModel';

/**
 * `All` is 0 and therefore falsy, so compare with the members instead of testing for truth.
 */
export enum LuggoSupportForFlight {
  All,
  ProOnly,
  BasicOnly,
  None,
}

/** Every bag that arrives here can be followed. One that leaves needs a stop or a destination that reads its tag. */
export function getLuggoSupportForFlight(flight: OperatingFlightSegment, airports: Airport[]) {
  if (flight.arrival) return LuggoSupportForFlight.All;
  // The departure airport is left out, since its own support says nothing about where the bag is
  // going.
  const stops = flight.ports
    .map((port) => port.viaAirport)
    .filter((code) => code !== flight.departureAirport);
  const candidates = [...stops, flight.arrivalAirport].map((code) =>
    airports.find(({ iata }) => iata === code),
  );
  // The two kinds may be read at different stops: one that reads basic tags and another that reads
  // Pro tags together give All.
  const readsBasic = candidates.some((airport) => airport?.luggoLinkSupported);
  const readsPro = candidates.some((airport) => airport?.luggoProLinkSupported);

  if (readsPro) return readsBasic ? LuggoSupportForFlight.All : LuggoSupportForFlight.ProOnly;
  return readsBasic ? LuggoSupportForFlight.BasicOnly : LuggoSupportForFlight.None;
}

export const isLuggoLinkSupported = (tag: LuggoTag, support: LuggoSupportForFlight) =>
  support === LuggoSupportForFlight.All ||
  support === (isLuggoPro(tag) ? LuggoSupportForFlight.ProOnly : LuggoSupportForFlight.BasicOnly);

export function getSupportedTags(
  tags: LuggoTag[],
  flight: OperatingFlightSegment | undefined,
  airports: Airport[],
) {
  // Without a flight the support is None, which matches no tag, so the result is empty.
  const support = flight ? getLuggoSupportForFlight(flight, airports) : LuggoSupportForFlight.None;
  return tags.filter((tag) => isLuggoLinkSupported(tag, support));
}

/** The tags that can be linked first, and Pro tags before basic ones. */
export function sortTagOptions(tags: LuggoTag[], supportedTags: LuggoTag[]) {
  // Gives 0 to a linkable Pro tag, 1 to a linkable basic one, then 2 and 3 to the rest. `includes`
  // compares by identity, so `supportedTags` must hold the same objects as `tags`.
  const rankOf = (tag: LuggoTag) =>
    (supportedTags.includes(tag) && !isTagLinked(tag) ? 0 : 2) + (isLuggoPro(tag) ? 0 : 1);
  return [...tags].sort((a, b) => rankOf(a) - rankOf(b) || compareTexts(a.name, b.name));
}
