/*
 * Picks which number and carrier to show for a flight or ferry sold under several. Both exports
 * bring their records into one shape and leave the choice to matchedNumber.
 */
import type { OperatingFerry, OperatingFlightSegment } from '@tarvo/api/records';
import { numberKeyOf, placeInNumber } from '../../text/codes';

interface SoldAs {
  number: string;
  carrier: string;
}

/** A traveller who typed a code-share number looks for that one, and not the operator's. */
function matchedNumber(operating: SoldAs, codeShares: SoldAs[], typed: string) {
  const query = numberKeyOf(typed);
  const isMatch = ({ number }: SoldAs) => placeInNumber(numberKeyOf(number), query) >= 0;
  // The operator's number stands first, so it wins when several match, and it is also the answer
  // when none does.
  return [operating, ...codeShares].find(isMatch) ?? operating;
}

export const matchedFlightNumber = (flight: OperatingFlightSegment, typed: string) =>
  matchedNumber(
    { number: flight.operatingAirlineFlightNumber, carrier: flight.iataOperatingAirline },
    flight.codeShareFlights.map((share) => ({
      number: share.codeShareFlightNumber,
      carrier: share.iataCodeShareAirline,
    })),
    typed,
  );

/**
 * A ferry may come without a code-share list, which then counts as empty.
 */
export const matchedFerryNumber = (ferry: OperatingFerry, typed: string) =>
  matchedNumber(
    { number: ferry.operatingAgentFerryNumber, carrier: ferry.operatingAgent },
    (ferry.codeShareFerries ?? []).map((share) => ({
      number: share.codeShareFerryNumber,
      carrier: share.codeShareAgent,
    })),
    typed,
  );
