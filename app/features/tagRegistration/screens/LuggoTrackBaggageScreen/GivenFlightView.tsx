import type { OperatingFlightSegment } from '@tarvo/api/records';
import { getFarAirport } from '@tarvo/core/domains/flights/flightStore';
import { useLuggoBatchPostFlightLinksMutation } from '@tarvo/core/domains/tags/linkMutations';
import { isLuggoPro } from '@tarvo/core/domains/tags/tagModel';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { readNotificationPermission } from '../../hooks/notificationPermission';
import { useOneAtATime } from '../../hooks/useOneAtATime';
import { useTellOutcome } from '../../hooks/useTellOutcome';
import { LinkingPage } from './LinkingPage';
import { linkedMessage } from './linkedMessage';
import { TagChoice } from './TagChoice';
import type { LinkingData } from './useLinkingData';
import type { TagSelection } from './useTagSelection';

interface GivenFlightViewProps {
  flight: OperatingFlightSegment;
  data: LinkingData;
  selection: TagSelection;
  onSuccess?(hasProTag: boolean): void;
  onError?(): void;
}

export function GivenFlightView({ flight, data, selection, onSuccess, onError }: GivenFlightViewProps) {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  const { tellWhoeverLeft, tellFailure } = useTellOutcome();
  const [, batchLink] = useLuggoBatchPostFlightLinksMutation(selection.tags.map(({ id }) => id));
  const reportFailure = onError ?? tellFailure;

  const link = useOneAtATime(async () => {
    if ((await readNotificationPermission()) === undefined) return reportFailure();
    const hasProTag = selection.tags.some(isLuggoPro);
    const isLinked = await batchLink
      .mutateAsync({ identifier: flight.id, viaAirport: flight.arrivalAirport })
      .catch(() => false);

    if (isLinked) tellWhoeverLeft(linkedMessage(t, selection.tags, flight.operatingAirlineFlightNumber));
    // It closes the screen in front, which whoever has gone on wants to keep.
    if (isLinked && onSuccess && navigation.isFocused()) return onSuccess(hasProTag);
    navigation.goBack();
    if (!isLinked) reportFailure();
  });

  return (
    <LinkingPage
      disabled={selection.tags.length === 0}
      isLoading={batchLink.isPending}
      onPress={() => void link()}
    >
      <TagChoice data={data} selection={selection} flight={flight} airportCode={getFarAirport(flight)} />
    </LinkingPage>
  );
}
