/*
 * Draws a translated close button in the top right corner of its parent, and leaves the closing
 * itself to `onPress`.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { StyleSheet } from 'react-native';
import { IconButton } from '../../atoms/IconButton';
import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';

interface SheetCloseButtonProps {
  tintColor?: string;
  testID?: string;
  onPress: () => void;
}

/**
 * `tintColor` is taken out only to give it a default; the rest is handed on as it is.
 */
export function SheetCloseButton({ tintColor = COLORS.white80, ...props }: SheetCloseButtonProps) {
  const { t } = useSprintfTranslation();
  return (
    <IconButton
      aria-label={t('close_button')}
      source="icClose/icClose"
      size={18}
      tintColor={tintColor}
      hitSlop={0}
      style={styles.button}
      {...props}
    />
  );
}

/**
 * The button takes no room in the layout, and `zIndex` keeps later siblings from covering it.
 */
const styles = StyleSheet.create({
  button: { position: 'absolute', top: SPACINGS.c05, right: SPACINGS.c05, padding: SPACINGS.c15, zIndex: 1 },
});
