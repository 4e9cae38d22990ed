/*
 * Links the selected tags to a flight that is already known and offers the tags to choose from.
 * The button runs link, which reads the notification permission, sends one request for the whole
 * selection and then reports the outcome. The optional callbacks let the owner take over what
 * follows; without them the view goes back by itself.
 */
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
import { useTellRefusal } from './useTellRefusal';

interface GivenFlightViewProps {
  flight: OperatingFlightSegment;
  /** Not the end of the flight, but the airport that was chosen. */
  viaAirport?: string;
  data: LinkingData;
  selection: TagSelection;
  /**
   * The flag is true as soon as one of the linked tags is a pro tag.
   */
  onSuccess?(hasProTag: boolean): void;
  onError?(): void;
}

export function GivenFlightView({
  flight,
  viaAirport,
  data,
  selection,
  onSuccess,
  onError,
}: GivenFlightViewProps) {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  const { tellWhoeverLeft, tellFailure } = useTellOutcome();
  // The mutation is bound to the ids selected in this render, so a changed selection gives it a
  // new list.
  const [, batchLink] = useLuggoBatchPostFlightLinksMutation(selection.tags.map(({ id }) => id));
  const tellRefusal = useTellRefusal();

  const link = useOneAtATime(async () => {
    // Without a permission value nothing is sent, and the screen stays open, unlike after a failed
    // request.
    if ((await readNotificationPermission()) === undefined) return (onError ?? tellFailure)();
    const hasProTag = selection.tags.some(isLuggoPro);
    const flightNumber = flight.operatingAirlineFlightNumber;
    function onLinked() {
      tellWhoeverLeft(linkedMessage(t, selection.tags, flightNumber));
      // It closes the screen in front, which whoever has gone on wants to keep.
      if (onSuccess && navigation.isFocused()) onSuccess(hasProTag);
      else navigation.goBack();
    }
    // The view goes back before it tells of the failure. With onError given, no refusal text is
    // shown from here.
    function onFailure(error: unknown) {
      navigation.goBack();
      if (onError) onError();
      else tellRefusal(error, selection.tags, flightNumber);
    }
    // The chosen airport goes into the request if there is one, otherwise the arrival airport.
    await batchLink
      .mutateAsync({ identifier: flight.id, viaAirport: viaAirport || flight.arrivalAirport })
      .then(onLinked, onFailure);
  });

  // The button is disabled without a selection, so link is offered only with at least one tag. The
  // airport shown falls back to the far airport, not to the arrival airport that the request uses.
  return (
    <LinkingPage
      disabled={selection.tags.length === 0}
      isLoading={batchLink.isPending}
      onPress={() => void link()}
    >
      <TagChoice
        data={data}
        selection={selection}
        flight={flight}
        airportCode={viaAirport || getFarAirport(flight)}
      />
    </LinkingPage>
  );
}
