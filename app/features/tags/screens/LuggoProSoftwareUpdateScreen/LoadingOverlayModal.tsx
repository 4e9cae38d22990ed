/*
 * Shows a titled spinner in a box over a dimmed window, for work that the user has to wait for.
 * The caller controls the modal through its remaining props.
 */
import { LoadingSpinner } from '@tarvo/ui/atoms/LoadingSpinner';
import { OverlayModal, type OverlayModalProps } from '@tarvo/ui/atoms/OverlayModal';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { noop } from 'es-toolkit';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

/** Blocks the whole window, and the back key too. */
export function LoadingOverlayModal({ title, style, ...props }: OverlayModalProps & { title: string }) {
  // The box keeps the proportion 308 to 375: on a window 750 wide it is 616. The hook renders
  // again when the window changes size, for example on rotation.
  const { width } = useWindowDimensions();
  // The props come after the defaults, so a caller that passes its own onRequestClose or
  // aria-label replaces them.
  return (
    <OverlayModal aria-label={title} onRequestClose={noop} {...props}>
      <View style={styles.dimmed}>
        <View role="status" style={[styles.box, { width: (width * 308) / 375 }, style]}>
          <Typography variant="header8" style={styles.title}>
            {title}
          </Typography>
          <LoadingSpinner size="small" />
        </View>
      </View>
    </OverlayModal>
  );
}

const styles = StyleSheet.create({
  dimmed: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.black20 },
  box: { gap: SPACINGS.c16, padding: SPACINGS.c24, borderRadius: 8, backgroundColor: COLORS.white },
  title: { textAlign: 'center' },
});
