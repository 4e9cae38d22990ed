/*
 * Draws a QR code and, in an overlay, the same value at a larger size. Whether the overlay shows
 * is decided by `isModalVisible`: presses are only reported through `onPress` and `onClose`, and
 * the caller answers by changing that prop. An empty value draws neither the code nor the overlay.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconButton } from '../atoms/IconButton';
import { OverlayModal } from '../atoms/OverlayModal';
import { QrCode } from '../atoms/QrCode';
import { Touchable } from '../atoms/Touchable';
import { COLORS } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';

interface QrCodeViewProps {
  qrCodeValue: string;
  size?: number;
  sizeInModal?: number;
  isModalVisible: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Its presence makes the small code a button labelled for enlarging; without it the code is a
   * plain image, whose label is the encoded value itself.
   */
  onPress?(): void;
  onClose?(): void;
}

/** A small QR code, which the caller can show enlarged. */
export function QrCodeView({
  qrCodeValue,
  size = 65,
  sizeInModal = 250,
  isModalVisible,
  contentContainerStyle,
  onPress,
  onClose,
}: QrCodeViewProps) {
  const { t } = useSprintfTranslation();
  // Shared by the overlay's close request, the backdrop and the close button, so every way out
  // reports alike. Without an `onClose` it does nothing.
  const close = () => onClose?.();
  // Stands after the hook, so that the hook order holds when the value arrives later or is
  // emptied.
  if (!qrCodeValue) return null;
  const code = <QrCode value={qrCodeValue} size={size} />;

  return (
    <>
      {onPress ? (
        <Touchable
          aria-label={t('widget_enlarge_qr_code_label')}
          onPress={onPress}
          style={contentContainerStyle}
        >
          {code}
        </Touchable>
      ) : (
        <View accessible role="img" aria-label={qrCodeValue} style={contentContainerStyle}>
          {code}
        </View>
      )}
      <OverlayModal
        aria-label={t('control_enlarged_picture')}
        visible={isModalVisible}
        onRequestClose={close}
      >
        <View style={styles.window}>
          <Pressable aria-hidden tabIndex={-1} onPress={close} style={styles.backdrop} />
          <Pressable accessible={false} tabIndex={-1} style={styles.card}>
            <IconButton
              source="icClose/icClose"
              size={20}
              tintColor={COLORS.softBlack}
              aria-label={t('close_button')}
              onPress={close}
              style={styles.close}
            />
            <QrCode value={qrCodeValue} size={sizeInModal} />
          </Pressable>
        </View>
      </OverlayModal>
    </>
  );
}

/**
 * The negative margin of `close` moves the button into the card's side padding, nearer to the
 * corner, without narrowing the padding around the code.
 */
const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.black90 },
  // The padding is the quiet zone that a scanner needs around the code.
  card: {
    alignItems: 'center',
    gap: SPACINGS.c16,
    padding: SPACINGS.c32,
    paddingTop: SPACINGS.c16,
    borderRadius: 12,
    backgroundColor: COLORS.white,
    cursor: 'auto',
  },
  close: { alignSelf: 'flex-end', marginRight: -SPACINGS.c16 },
});
