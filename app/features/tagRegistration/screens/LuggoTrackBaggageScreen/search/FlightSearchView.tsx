/*
 * Leads from a day and a typed text to a flight, then to tags, then to the link. useFlightChoice
 * holds the day, the text and the chosen flight with its target airport; useFlightRows turns day
 * and text into the rows to choose from; useSearchLink takes the flight, the target and the
 * selection and makes the link. What needs an answer or an explanation on the way comes up in the
 * sheets at the end of the page.
 */
import { findNearestFlightIndex } from '@tarvo/core/domains/tags/flightSearch';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { ClearButton } from '@tarvo/ui/atoms/ClearButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TextInputField } from '@tarvo/ui/molecules/TextInputField';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { FlightLinkStatusChangePendingBottomSheetModal } from '../../../components/FlightLinkStatusChangePendingBottomSheetModal';
import { useSheets } from '../../../hooks/useSheets';
import { LinkingPage } from '../LinkingPage';
import { TagChoice } from '../TagChoice';
import type { LinkingData } from '../useLinkingData';
import type { TagSelection } from '../useTagSelection';
import { DateField } from './DateField';
import { FlightList } from './FlightList';
import {
  DestinationNotSupportedSheet,
  FlightStatusNotLinkableBottomSheetModal,
  LinkNotificationSheet,
  TransitAirportSheet,
} from './searchSheets';
import type { SearchSheet } from './useFlightChoice';
import { useFlightChoice } from './useFlightChoice';
import { useFlightRows } from './useFlightRows';
import { useSearchLink } from './useSearchLink';

const IDS = TEST_IDS.LuggoTrackMyBaggagePage.luggoTrackBaggageScreen;

export function FlightSearchView({ data, selection }: { data: LinkingData; selection: TagSelection }) {
  const { t } = useSprintfTranslation();
  // Shared by the choice of flight, the link and the sheets below, which ask it for their props by
  // name; a sheet opened on a second instance would not show here.
  const sheets = useSheets<SearchSheet>();
  const search = useFlightChoice(data, sheets);
  // A flight can be known while its target is not, as when one with several stops still waits for
  // a choice in the transit sheet. The tags are drawn once both are there.
  const { flight, target, hasError } = search;
  const { rows, question } = useFlightRows(search.day, search.text, data);
  const link = useSearchLink({ flight, target, selection, sheets });

  // The tags vanish from view with the flight, so without the second call they would stay selected
  // unseen and could go along to the next flight.
  function clear() {
    search.clear();
    selection.clear();
  }

  // Done needs a target and at least one tag, and starts with `confirm`. When the notification
  // sheet comes in between, its button goes on with `proceed` instead. Neither promise is awaited
  // here: the button learns of the running link through `isPending`.
  return (
    <LinkingPage
      disabled={!target || selection.tags.length === 0}
      isLoading={link.isPending}
      onPress={() => void link.confirm()}
    >
      <Typography role="heading" variant="header3">
        {t('luggo_link_flight_search_flight_header')}
      </Typography>
      <DateField day={search.day} onPick={search.pickDay} />
      <TextInputField
        title={t('luggo_link_flight_search_flight_field_flight_number')}
        placeholder={t('luggo_link_flight_search_flight_field_flight_number_placeholder')}
        value={search.text}
        onChangeText={search.edit}
        autoCorrect={false}
        isClearable={false}
        error={hasError ? t('flight_link_flight_not_supported_error') : undefined}
        textInputStyle={hasError && { color: COLORS.red }}
        suffixElement={
          search.text !== '' && (
            <ClearButton
              color={hasError ? COLORS.red : undefined}
              onPress={clear}
              testID={IDS.CLOSE_BUTTON}
            />
          )
        }
        testID={IDS.FLIGHT_SEARCH_INPUT}
      />
      {search.isListShown && (
        <FlightList
          flights={rows}
          question={question}
          initialScrollIndex={findNearestFlightIndex(rows)}
          onItemPress={search.choose}
        />
      )}
      {flight && target && (
        <TagChoice
          data={data}
          selection={selection}
          flight={flight.operatingFlightSegment}
          airportCode={target.iata}
        />
      )}

      <TransitAirportSheet
        {...sheets.propsOf('transit')}
        flight={flight}
        canChoose={search.canGetOffAt}
        onChoose={search.chooseStop}
      />
      <DestinationNotSupportedSheet
        {...sheets.propsOf('notSupported')}
        city={flight?.foreignAirportCity ?? ''}
        onMoreInfoPress={data.openUserGuide}
      />
      <FlightStatusNotLinkableBottomSheetModal
        {...sheets.propsOf('flightStatus')}
        flightStatus={search.refusedStatus}
      />
      <FlightLinkStatusChangePendingBottomSheetModal {...sheets.propsOf('linkPending')} />
      <LinkNotificationSheet {...sheets.propsOf('notifications')} onProceed={() => void link.proceed()} />
    </LinkingPage>
  );
}
