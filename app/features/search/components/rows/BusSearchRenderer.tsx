/*
 * Shows a bus route as a search suggestion, with its number as the title and its terminus as the
 * subtitle. A press records the choice and then opens the route's website, or the public bus
 * screen when the route has none.
 */
import type { BusRoute } from '@tarvo/api/records';
import { openWebsite } from '@tarvo/core/links/openLinks';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { UniversalSearchSuggestion } from '../UniversalSearchSuggestion';
import { useRecordChoice } from './rendererParts';

interface BusSearchRendererProps {
  bus: BusRoute;
  searchKeywords: string;
}

/**
 * A route with both flags gives 'both', and one with only isFromAirport gives 'fromAirport'.
 * Without isFromAirport the answer is 'toAirport', whatever the other flag says.
 */
function directionsOf({ isFromAirport, isToAirport }: BusRoute) {
  if (!isFromAirport) return 'toAirport';
  return isToAirport ? 'both' : 'fromAirport';
}

export function BusSearchRenderer({ bus, searchKeywords }: BusSearchRendererProps) {
  const navigation = useTypedNavigation();
  const recordChoice = useRecordChoice(searchKeywords);

  async function open() {
    recordChoice({ Id: bus.routeNumber, Name: bus.operator.name ?? '', Category: directionsOf(bus) });
    // An empty website counts as none as well.
    if (!bus.website) navigation.navigate('PublicBusScreen', {});
    else await openWebsite(bus.website);
  }

  return (
    <UniversalSearchSuggestion
      icon="icBusSmall/icBusSmall"
      iconStyle={{ tintColor: COLORS.darkBlue }}
      title={bus.routeNumber}
      subTitle={bus.fromAirportTerminus}
      titleWidth={50}
      searchKeywords={searchKeywords}
      onPress={open}
    />
  );
}
