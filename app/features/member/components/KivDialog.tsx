/*
 * Lays a centred box over a dimmed backdrop inside OverlayModal, with an optional close button
 * above the box. It keeps no state of its own: the close button and the back request both just run
 * onClose, and the dialog stays until the parent changes visible.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { OverlayModal, type OverlayModalProps } from '@tarvo/ui/atoms/OverlayModal';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import Cross from 'lucide-react-native/icons/x';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface KivDialogProps extends Pick<OverlayModalProps, 'visible' | 'onDismiss' | 'children'> {
  /** What a screen reader calls the dialog. */
  label: string;
  /**
   * Defaults to true. False removes the button, but a back request still runs onClose.
   */
  showClose?: boolean;
  /** Also run by the system's back request, but not by a press on the backdrop. */
  onClose?(): void;
  /**
   * Applied after the box's own style and so overrides it; overlayStyle does the same for the
   * backdrop.
   */
  style?: StyleProp<ViewStyle>;
  overlayStyle?: StyleProp<ViewStyle>;
}

export function KivDialog({
  label,
  showClose = true,
  onClose,
  style,
  overlayStyle,
  children,
  ...windowProps
}: KivDialogProps) {
  const { t } = useSprintfTranslation();
  // Keeps the press event from reaching onClose and allows it to be missing.
  const close = () => onClose?.();
  return (
    <OverlayModal aria-label={label} onRequestClose={close} {...windowProps}>
      <View style={[styles.backdrop, overlayStyle]}>
        <View style={[styles.box, style]}>
          {showClose && (
            <Touchable onPress={close} hitSlop={SPACINGS.c12} style={styles.close}>
              <Typography variant="scanningInstructionText">{t('close_button')}</Typography>
              <Cross size={20} color={COLORS.white} />
            </Touchable>
          )}
          {children}
        </View>
      </View>
    </OverlayModal>
  );
}

/**
 * The close button is positioned absolutely with a negative top, so it sits above the box's edge
 * and does not shift the centred children.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.black07 },
  box: { alignItems: 'center', justifyContent: 'center', borderRadius: 25, backgroundColor: COLORS.darkBlue },
  close: {
    position: 'absolute',
    top: -SPACINGS.c25,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c05,
  },
});
