/*
 * Shows a flight as a search suggestion with its number, the far city and an airline logo. As with
 * ferries, the number and its carrier come from the match with the search text. A press records
 * the choice under the operating airline and opens the detail screen.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { matchedFlightNumber } from '@tarvo/core/domains/search/matchedNumber';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { UniversalSearchSuggestion } from '../UniversalSearchSuggestion';
import { describeFarEnd, directionOf, logoOr, useRecordChoice } from './rendererParts';

interface FlightSearchRendererProps {
  flight: OperatingFlightSegment;
  searchKeywords: string;
}

export function FlightSearchRenderer({ flight, searchKeywords }: FlightSearchRendererProps) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const recordChoice = useRecordChoice(searchKeywords);
  const { airport, getAirline } = useFlightMetaUtil(flight);
  // The logo below is looked up by this carrier and not by the operating airline, so it fits the
  // number in the title.
  const { number, carrier } = matchedFlightNumber(flight, searchKeywords);

  function open() {
    recordChoice({
      flightId: flight.iataOperatingAirlineFlightNumber,
      OperatingAirline: flight.iataOperatingAirline,
      category: directionOf(flight),
    });
    // Only the id is handed over, unlike the coach and ferry screens, which get the whole record.
    // isFromFlightList is false because the traveller comes from the search.
    navigation.navigate('FlightInfoScreen', {
      flightId: flight.id,
      isFromFlightList: false,
      pageTrackingName: 'flightsDetail',
    });
  }

  return (
    <UniversalSearchSuggestion
      {...logoOr(
        getAirline(carrier)?.squareLogo?.url,
        'icFlightRightBorderDarkBlue/icFlightRightBorderDarkBlue',
      )}
      title={number}
      subTitle={describeFarEnd(t, flight, airport?.city)}
      titleWidth={70}
      searchKeywords={searchKeywords}
      onPress={open}
    />
  );
}
