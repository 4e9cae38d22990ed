/*
 * Sets the tags out for one flight, joining the shared linking data and selection to the list. A
 * tag's support is judged here against all airports in the data, whereas the list gets the one
 * airport whose code matches and judges by that alone.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { getSupportedTags } from '@tarvo/core/domains/tags/flightSupport';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { LuggoOptionList } from './LuggoOptionList';
import type { LinkingData } from './useLinkingData';
import type { TagSelection } from './useTagSelection';

interface TagChoiceProps {
  data: LinkingData;
  selection: TagSelection;
  flight: OperatingFlightSegment;
  /** Where the bags leave the plane, or board it. */
  airportCode: string;
}

/**
 * A code that is not among the airports yields undefined, and the list then judges with no
 * airport.
 */
export function TagChoice({ data, selection, flight, airportCode }: TagChoiceProps) {
  const { t } = useSprintfTranslation();
  return (
    <>
      <Typography role="heading" variant="header3">
        {t('luggo_link_flight_search_flight_select_tag_header')}
      </Typography>
      <LuggoOptionList
        {...data.maintenance}
        luggos={data.tags}
        supportedLuggos={getSupportedTags(data.tags, flight, data.airports)}
        selectedLuggos={selection.tags}
        operatingFlightSegment={flight}
        selectedAirport={data.airports.find(({ iata }) => iata === airportCode)}
        onItemPress={selection.toggle}
        onItemEnabledStatusChange={selection.onEnabledStatusChange}
      />
    </>
  );
}
