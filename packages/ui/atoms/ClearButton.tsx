/*
 * A small cross for emptying a text field, with a press area wider than the icon. The `tabIndex`
 * of -1 keeps it out of the keyboard's tab order, and props of the caller override these defaults.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import CircleX from 'lucide-react-native/icons/circle-x';
import { COLORS } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';
import { Touchable, type TouchableProps } from './Touchable';

export function ClearButton({
  size = 20,
  color = COLORS.mediumGray,
  ...props
}: Omit<TouchableProps, 'children'> & { size?: number; color?: string }) {
  const { t } = useSprintfTranslation();
  return (
    <Touchable aria-label={t('control_clear_text')} hitSlop={SPACINGS.c12} tabIndex={-1} {...props}>
      <CircleX size={size} color={color} />
    </Touchable>
  );
}
