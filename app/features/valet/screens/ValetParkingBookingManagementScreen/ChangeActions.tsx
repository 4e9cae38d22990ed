/*
 * Offers the changes to a booking on its management page. Pressing a button only records which
 * change was asked for, and that opens the matching sheet; the sheet's next button closes it and
 * goes on to the e-mail verification screen, while its cancel button just closes it. Both sheets
 * come from one table, and a single state value keeps at most one of them visible. The notes are
 * shown even when neither change is allowed.
 */
import type { ValetParkingBooking } from '@tarvo/api/records';
import { amendParagraphsOf, blocksOf, linesOf } from '@tarvo/core/domains/valet/paragraphs';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SheetParagraphs } from '../../../booking/components/SheetParagraphs';

const { landingPage, amendBooking, cancelBooking } = TEST_IDS.valetParkingBookDetailPage;

/**
 * One row per sheet. The change value has to match what the buttons store in asked, since that
 * comparison makes a sheet visible. Each row also names the function that splits its translated
 * content into paragraphs, so a text and its splitter belong together.
 */
const SHEETS = [
  {
    change: 'amend',
    title: 'valet_parking_manage_booking_bottom_sheet_title',
    content: 'valet_parking_manage_booking_bottom_sheet_amend_content',
    paragraphsOf: amendParagraphsOf,
    testIDs: amendBooking,
  },
  {
    change: 'cancel',
    title: 'valet_parking_manage_booking_bottom_sheet_cancel_title',
    content: 'valet_parking_manage_booking_bottom_sheet_cancel_content',
    paragraphsOf: linesOf,
    testIDs: cancelBooking,
  },
] as const;

/**
 * One translated text is cut into blocks of lines. The first line of each block gets the heading
 * role for screen readers although it looks like the others, so a translation has to begin each
 * block with its heading.
 */
function Notes() {
  const { t } = useSprintfTranslation();
  return (
    <>
      <Typography role="heading" variant="header3">
        {t('valet_parking_manage_booking_amend_cancel_note_title')}
      </Typography>
      {blocksOf(t('valet_parking_manage_booking_amend_cancel_note_content')).map((lines, block) => (
        <View key={block} style={styles.block}>
          {lines.map((line, position) => (
            <Typography key={position} role={position === 0 ? 'heading' : undefined} variant="body4">
              {line}
            </Typography>
          ))}
        </View>
      ))}
    </>
  );
}

interface ChangeActionsProps {
  bookingDetails: ValetParkingBooking;
  /**
   * The two flags decide only whether the buttons appear. Both sheets are rendered regardless, but
   * without its button a sheet has nothing that opens it.
   */
  canModify: boolean;
  canCancel: boolean;
}

/** Amending and cancelling: each asks first, then leads to the e-mail check. */
export function ChangeActions({ bookingDetails, canModify, canCancel }: ChangeActionsProps) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  // Undefined means that no sheet is open. A dismissal clears the value only while it still names
  // the dismissed sheet: if 'amend' reports its dismissal after asked has become 'cancel', the
  // value stays 'cancel'.
  const [asked, setAsked] = useState<'amend' | 'cancel'>();
  const close = () => setAsked(undefined);

  // Closes the sheet before leaving, because this screen may stay mounted beneath the next one and
  // would otherwise show the sheet again on return.
  function checkEmail(isEditBooking: boolean) {
    close();
    navigation.navigate('ValetParkingEmailVerificationScreen', { isEditBooking, bookingDetails });
  }

  return (
    <>
      {canModify && (
        <PillButton
          variant="primaryBlue"
          isCompact={false}
          onPress={() => setAsked('amend')}
          testID={landingPage.AMEND_BOOKING_BUTTON}
        >
          {t('valet_parking_manage_booking_button_amend_booking')}
        </PillButton>
      )}
      {canCancel && (
        <PillButton
          variant="secondaryRed"
          isCompact={false}
          onPress={() => setAsked('cancel')}
          testID={landingPage.CANCEL_BOOKING_BUTTON}
        >
          {t('valet_parking_enquiry_option_cancel_booking')}
        </PillButton>
      )}
      <Notes />
      {SHEETS.map(({ change, title, content, paragraphsOf, testIDs }) => (
        <CustomBottomSheetModal
          key={change}
          visible={asked === change}
          onDismiss={() => setAsked((current) => (current === change ? undefined : current))}
          title={t(title)}
          buttons={[
            {
              children: t('valet_parking_manage_booking_bottom_sheet_button_next'),
              // True for the amend row and false for the cancel row. Both changes lead to the same
              // route, so this flag is what tells them apart there.
              onPress: () => checkEmail(change === 'amend'),
              testID: testIDs.NEXT_BUTTON,
            },
            {
              children: t('valet_parking_manage_booking_bottom_sheet_button_cancel'),
              variant: 'secondaryWhite',
              onPress: close,
              testID: testIDs.CANCEL_BUTTON,
            },
          ]}
        >
          <SheetParagraphs paragraphs={paragraphsOf(t(content))} />
        </CustomBottomSheetModal>
      ))}
    </>
  );
}

const styles = StyleSheet.create({ block: { gap: SPACINGS.c06 } });
