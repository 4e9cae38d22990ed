import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { OverlayModal } from '@tarvo/ui/atoms/OverlayModal';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import type { PillButtonVariant } from '@tarvo/ui/atoms/pillButtonVariants';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { type ModalProps, Pressable, StyleSheet, View } from 'react-native';
import { DateTimePicker, type DateTimePickerProps } from './DateTimePicker';

interface PickerCardProps {
  dateTimePickerProps: Pick<DateTimePickerProps, 'value' | 'minDate' | 'maxDate' | 'minuteInterval'>;
  confirmButtonText?: string;
  confirmButtonVariant?: PillButtonVariant;
  /** The caller hides the pop-up. */
  onConfirm(date: Date): void;
  iosAnimationDuration?: number;
}

type DateTimePickerModalProps = PickerCardProps & Omit<ModalProps, 'onDismiss'> & { onDismiss(): void };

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
  return (
    <OverlayModal aria-label={t('parking_date_time_picker_label')} onRequestClose={onDismiss} {...modalProps}>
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

/** Mounts with each showing, so a date that was not confirmed is forgotten. */
function PendingDate({
  dateTimePickerProps,
  confirmButtonText,
  confirmButtonVariant = 'primaryBlue',
  onConfirm,
  iosAnimationDuration = 0,
}: PickerCardProps) {
  const { t } = useSprintfTranslation();
  const [date, setDate] = useState(dateTimePickerProps.value);
  const [isExpanded, setIsExpanded] = useState(true);

  return (
    <>
      <DateTimePicker
        {...dateTimePickerProps}
        value={date}
        onDateChange={setDate}
        isExpanded={isExpanded}
        onToggle={setIsExpanded}
        iosAnimationDuration={iosAnimationDuration}
      />
      <PillButton variant={confirmButtonVariant} isCompact={false} onPress={() => onConfirm(date)}>
        {confirmButtonText ?? t('generic_confirm')}
      </PillButton>
    </>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', padding: SPACINGS.c16, backgroundColor: COLORS.black20 },
  card: { gap: SPACINGS.c10, padding: SPACINGS.c12, borderRadius: 16, backgroundColor: COLORS.white },
});
