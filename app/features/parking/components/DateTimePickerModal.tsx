/*
 * Asks for a day in a pop-up and reports it only when the user confirms. The outer component owns
 * the overlay and the ways to dismiss it, and the inner one holds the day being picked. Turning
 * the spinner changes that pending day alone, and the caller's value is just its starting point.
 * Confirming hands the day over without closing anything.
 */
import { convertTimestampToLocaleDate } from '@tarvo/core/dates/displayTexts';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { DateTimeSpinner } from '@tarvo/platform/dateTimePicker';
import type { PickerRequest } from '@tarvo/platform/dateTimePicker/types';
import { OverlayModal, type OverlayModalProps } from '@tarvo/ui/atoms/OverlayModal';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import type { PillButtonVariant } from '@tarvo/ui/atoms/pillButtonVariants';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { PickerField } from '../../booking/components/PickerField';

interface PickerCardProps {
  dateTimePickerProps: PickerRequest;
  confirmButtonText?: string;
  confirmButtonVariant?: PillButtonVariant;
  /** The caller hides the pop-up. */
  onConfirm(day: string): void;
  iosAnimationDuration?: number;
}

/**
 * onDismiss is taken out of the modal's props and added again as required, since the backdrop, the
 * card and the close request all depend on it.
 */
type DateTimePickerModalProps = PickerCardProps &
  Omit<OverlayModalProps, 'onDismiss'> & { onDismiss(): void };

/**
 * style goes to the white card, not to the overlay. The label and onRequestClose stand before the
 * spread, so modalProps may replace them.
 */
export function DateTimePickerModal({
  dateTimePickerProps,
  confirmButtonText,
  confirmButtonVariant,
  onConfirm,
  iosAnimationDuration,
  onDismiss,
  style,
  ...modalProps
}: DateTimePickerModalProps) {
  const { t } = useSprintfTranslation();
  // One Pressable fills the backdrop and acts as the cancel button. Another lies behind the card's
  // contents, so a tap on the card's bare parts dismisses as well; it is hidden from screen
  // readers, which already have the first one.
  return (
    <OverlayModal
      aria-label={t('parking_personal_details_date_of_flight')}
      onRequestClose={onDismiss}
      {...modalProps}
    >
      <View style={styles.backdrop}>
        <Pressable
          role="button"
          aria-label={t('generic_cancel')}
          onPress={onDismiss}
          style={StyleSheet.absoluteFill}
        />
        <View style={[styles.card, style]}>
          <Pressable accessible={false} tabIndex={-1} onPress={onDismiss} style={StyleSheet.absoluteFill} />
          <PendingDate
            {...{
              dateTimePickerProps,
              confirmButtonText,
              confirmButtonVariant,
              onConfirm,
              iosAnimationDuration,
            }}
          />
        </View>
      </View>
    </OverlayModal>
  );
}

/** Mounts with each showing, so a day that was not confirmed is forgotten. */
function PendingDate({
  dateTimePickerProps,
  confirmButtonText,
  confirmButtonVariant = 'primaryBlue',
  onConfirm,
  iosAnimationDuration = 0,
}: PickerCardProps) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  // Read once on mounting, so a new value from the caller does not disturb a day being picked.
  const [day, setDay] = useState(dateTimePickerProps.value);
  // The spinner starts open, as picking a day is all the pop-up is for.
  const [isExpanded, setIsExpanded] = useState(true);

  // The pending day is set after the spread and so wins over the caller's value, whereas mode
  // stands before it and can be overridden. Bounds in the request still reach the spinner.
  return (
    <>
      <PickerField
        text={convertTimestampToLocaleDate(day, language)}
        onPress={() => setIsExpanded(!isExpanded)}
        isExpanded={isExpanded}
        animationDuration={iosAnimationDuration}
      >
        <DateTimeSpinner
          mode="date"
          {...dateTimePickerProps}
          value={day}
          locale={language}
          label={t('parking_personal_details_date_of_flight')}
          onChange={setDay}
        />
      </PickerField>
      <PillButton variant={confirmButtonVariant} isCompact={false} onPress={() => onConfirm(day)}>
        {confirmButtonText ?? t('generic_confirm')}
      </PillButton>
    </>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', padding: SPACINGS.c16, backgroundColor: COLORS.black20 },
  card: { gap: SPACINGS.c10, padding: SPACINGS.c12, borderRadius: 16, backgroundColor: COLORS.white },
});
