/*
 * Shows a form for a booking reference and an email address, and looks the booking up through the
 * `find` that the caller passes in. A search ends in one of four ways: the booking goes to
 * `onFound`, one of two sheets says that it is unknown or too old, or the failure goes to the
 * shared failure display. The caller owns the fields and their validation, while this page keeps
 * only the running lookup and the current refusal.
 */
import type { ParkingBookingRecord } from '@tarvo/core/domains/booking/bookingRecords';
import { isParkingBookingOutdate, stayOf } from '@tarvo/core/domains/booking/bookingWindow';
import { refusalOf } from '@tarvo/core/http/failure';
import { useWrite } from '@tarvo/core/http/useWrite';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { keyboard } from '@tarvo/platform/keyboard';
import { TextInputField } from '@tarvo/ui/molecules/TextInputField';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { type PropsWithChildren, useRef, useState } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import type { useSearchFields } from '../hooks/useSearchFields';
import { useShowBookingFailure } from '../hooks/useShowBookingFailure';
import { EMAIL_INPUT } from './inputKinds';

/**
 * The vertical scroll position that either field brings the page to when it gets the focus.
 */
const FIELDS_OFFSET = 100;

interface BookingSearchPageProps<Booking> extends PropsWithChildren {
  fields: ReturnType<typeof useSearchFields>;
  texts: { reference: string; email: string; search: string };
  gap?: number;
  onSearch(): void;
  /**
   * May resolve to undefined for an unknown booking, or reject; a rejection that counts as a
   * refusal is treated like undefined.
   */
  find(record: ParkingBookingRecord): Promise<Booking | undefined>;
  onFound(booking: Booking): void;
  onNoResultPress?(): void;
  testIDs: Record<'PAGE_VIEW' | 'REFERENCE_NUMBER_INPUT' | 'EMAIL_INPUT' | 'SEARCH_BUTTON', string>;
  noResultTestID: string;
}

/** Looks a booking up, and refuses one that is unknown or long over. Its children stand above the fields. */
export function BookingSearchPage<Booking extends Parameters<typeof stayOf>[0]>(
  props: BookingSearchPageProps<Booking>,
) {
  const { fields, texts, gap = SPACINGS.c30, onSearch, find, onFound, onNoResultPress, testIDs } = props;
  const { t } = useSprintfTranslation();
  const showFailure = useShowBookingFailure();
  const lookup = useWrite({
    mutationFn: (record: ParkingBookingRecord) =>
      find(record).catch((failure) => {
        // A refusal is an answer, so it is swallowed and the lookup resolves to undefined, which
        // `search` reads as not found. Any other failure is thrown on, and so reaches
        // `showFailure`.
        if (!refusalOf(failure)) throw failure;
      }),
  });
  const page = useRef<ScrollView>(null);
  // One state serves both sheets, so they can never be visible together; undefined means that
  // neither is.
  const [refusal, setRefusal] = useState<'notFound' | 'tooOld'>();

  const showFields = () => page.current?.scrollTo({ y: FIELDS_OFFSET, animated: true });
  const clearRefusal = () => setRefusal(undefined);

  async function search() {
    keyboard.dismiss();
    // Called before the request, so the caller hears of searches that fail or find nothing as
    // well.
    onSearch();
    // The fields can be edited while it runs.
    const booking = await lookup.mutateAsync({
      bookRefNo: fields.bookingReferenceNo.value,
      emailAddress: fields.email.value,
    });
    // The missing booking has to be ruled out first, since `stayOf` needs one to read the exit
    // date from.
    if (!booking) setRefusal('notFound');
    else if (isParkingBookingOutdate(stayOf(booking).exitDate)) setRefusal('tooOld');
    else onFound(booking);
  }

  // Only the button of the not-found sheet reports to the caller. The `onDismiss` of that sheet,
  // and both ways out of the too-old one, just clear the refusal.
  function acknowledgeNoResult() {
    onNoResultPress?.();
    clearRefusal();
  }

  return (
    <>
      <ActionPage
        ref={page}
        contentContainerStyle={{ gap }}
        testID={testIDs.PAGE_VIEW}
        isActionAboveKeyboard
        action={{
          children: texts.search,
          disabled: !fields.bookingReferenceNo.isValid || !fields.email.isValid,
          isLoading: lookup.isPending,
          // `search` handles no errors itself, so this catch also receives whatever `onSearch` or
          // `onFound` throws.
          onPress: () => void search().catch(showFailure),
          style: styles.button,
          testID: testIDs.SEARCH_BUTTON,
        }}
      >
        {props.children}
        <TextInputField
          {...fields.bookingReferenceNo.inputProps}
          title={texts.reference}
          autoCapitalize="characters"
          onFocus={showFields}
          testID={testIDs.REFERENCE_NUMBER_INPUT}
        />
        <TextInputField
          {...fields.email.inputProps}
          {...EMAIL_INPUT}
          title={texts.email}
          onFocus={showFields}
          testID={testIDs.EMAIL_INPUT}
        />
      </ActionPage>
      <CustomBottomSheetModal
        visible={refusal === 'notFound'}
        title={t('parking_add_existing_booking_no_results_pop_up_title')}
        message={t('parking_add_existing_booking_no_results_pop_up_subtitle')}
        buttons={[{ children: t('generic_ok'), onPress: acknowledgeNoResult, testID: props.noResultTestID }]}
        onDismiss={clearRefusal}
      />
      <CustomBottomSheetModal
        visible={refusal === 'tooOld'}
        title={t('generic_error_title')}
        message={t('parking_add_existing_booking_error_too_old')}
        buttons={[{ children: t('generic_ok'), isCompact: false, onPress: clearRefusal }]}
        onDismiss={clearRefusal}
      />
    </>
  );
}

/**
 * A negative `bottom` moves the button down by that distance.
 */
const styles = StyleSheet.create({ button: { bottom: -SPACINGS.c10 } });
