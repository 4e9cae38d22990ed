import { BottomSheetModal, type BottomSheetModalProps } from '@gorhom/bottom-sheet';
import type { SheetTrackingName } from '@tarvo/core/analytics/labels/bottomSheets';
import { useStaysWithScreen } from '@tarvo/core/navigation/useStaysWithScreen';
import { device } from '@tarvo/platform/device';
import { isString } from 'es-toolkit';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { BackdropProps } from '../atoms/Backdrop';
import { Typography } from '../atoms/Typography';
import { useAnnouncement } from '../hooks/useAnnouncement';
import { SPACINGS } from '../tokens/spacings';
import type { TextVariant } from '../tokens/textStyles';
import { SheetBackdrop } from './bottomSheet/SheetBackdrop';
import { SheetBackground } from './bottomSheet/SheetBackground';
import { type SheetButton, SheetButtons } from './bottomSheet/SheetButtons';
import { SheetCloseButton } from './bottomSheet/SheetCloseButton';
import { SheetContent } from './bottomSheet/SheetContent';
import { useLiveContent } from './bottomSheet/useLiveContent';
import { useSheetPresentation } from './bottomSheet/useSheetPresentation';
import { useSheetTracking } from './bottomSheet/useSheetTracking';

/** Further than a finger moves before a scroll view within the sheet takes it, so that this goes first. */
const DRAG_START: [up: number, down: number] = [-12, 12];

export interface CustomBottomSheetModalProps extends Omit<BottomSheetModalProps, 'children'> {
  visible?: boolean;
  backdrop?: boolean;
  backdropProps?: Partial<BackdropProps>;
  title?: string;
  titleVariant?: TextVariant;
  message?: string;
  messageVariant?: TextVariant;
  /** What a screen reader calls a sheet that draws its title itself. */
  label?: string;
  buttons?: SheetButton[];
  hasCloseButton?: boolean;
  closeButtonTintColor?: string;
  closeButtonTestID?: string;
  /** Drawn at the root of the app: above the screen's own contexts, and above the snackbar's. */
  children?: ReactNode;
  bottomSheetViewStyle?: StyleProp<ViewStyle>;
  modalTrackingName?: SheetTrackingName;
}

export function CustomBottomSheetModal({
  visible: isWanted = false,
  backdrop = true,
  backdropProps,
  title,
  titleVariant = 'header9White',
  message,
  messageVariant = 'small2',
  buttons = [],
  // A menu is called by what it offers.
  label = title ||
    message ||
    buttons
      .map(({ children: text }) => text)
      .filter(isString)
      .join(', '),
  hasCloseButton = false,
  closeButtonTintColor,
  closeButtonTestID,
  children,
  backgroundStyle,
  bottomSheetViewStyle,
  modalTrackingName,
  onDismiss,
  onAnimate,
  onChange,
  ...sheetProps
}: CustomBottomSheetModalProps) {
  // Its dismissal tells the owner.
  const visible = useStaysWithScreen(isWanted);
  const isClosable = backdropProps?.pressBehavior !== 'none';
  const presentation = useSheetPresentation(visible, isClosable, onDismiss);
  const { sheetRef, dismiss, isLeaving, onMoved, onDismissed } = presentation;
  const logCloseTap = useSheetTracking(modalTrackingName, visible);
  const liveChildren = useLiveContent(children, visible);
  // To a phone it is no window, so the system does not say that it has come up.
  useAnnouncement(visible ? label : undefined, true);

  function close() {
    logCloseTap();
    dismiss();
  }

  return (
    <BottomSheetModal
      ref={sheetRef}
      handleComponent={null}
      backdropComponent={backdrop ? (props) => <SheetBackdrop {...props} {...backdropProps} /> : undefined}
      backgroundComponent={SheetBackground}
      backgroundStyle={backgroundStyle}
      // As an element of its own, the container would hide its content from a screen reader.
      accessible={false}
      accessibilityRole="none"
      accessibilityLabel={null}
      keyboardBlurBehavior="restore"
      activeOffsetY={DRAG_START}
      onDismiss={onDismissed}
      onAnimate={(...movement) => {
        onMoved();
        onAnimate?.(...movement);
      }}
      onChange={(...position) => {
        onMoved();
        onChange?.(...position);
      }}
      {...sheetProps}
    >
      <SheetContent
        role="dialog"
        aria-label={label}
        // Flattened, since the library keeps only the first two styles of a list.
        style={StyleSheet.flatten([
          styles.content,
          device.os() === 'ios' && styles.iosContent,
          bottomSheetViewStyle,
        ])}
      >
        {hasCloseButton && (
          <SheetCloseButton tintColor={closeButtonTintColor} testID={closeButtonTestID} onPress={close} />
        )}
        {!!title && (
          <Typography
            role="heading"
            variant={titleVariant}
            style={[styles.text, hasCloseButton && styles.besideIcon]}
          >
            {title}
          </Typography>
        )}
        {!!message && (
          <Typography
            variant={messageVariant}
            style={[styles.text, hasCloseButton && !title && styles.besideIcon]}
          >
            {message}
          </Typography>
        )}
        {liveChildren}
        {buttons.length > 0 && <SheetButtons {...{ buttons, dismiss, isLeaving }} />}
      </SheetContent>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: SPACINGS.c16,
    paddingHorizontal: SPACINGS.c20,
    paddingTop: SPACINGS.c40,
    paddingBottom: SPACINGS.c64,
  },
  iosContent: { gap: SPACINGS.c10, paddingTop: SPACINGS.c24, paddingBottom: SPACINGS.c48 },
  text: { textAlign: 'center' },
  besideIcon: { marginHorizontal: SPACINGS.c20 },
});
