/*
 * Draws a pressable row with a text and a chevron at its right end. The text takes the free width,
 * which pushes the chevron to the edge.
 */
import { Touchable, type TouchableProps } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import type { TextVariant } from '@tarvo/ui/tokens/textStyles';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { transportStyles } from './transportStyles';

interface LinkRowProps extends Pick<TouchableProps, 'onPress' | 'testID' | 'isActiveOpacityDisabled'> {
  text: string;
  variant: TextVariant;
}

/**
 * The remaining props go straight to Touchable. The style is set after them and is not part of the
 * props type, so rows look alike.
 */
export function LinkRow({ text, variant, ...props }: LinkRowProps) {
  return (
    <Touchable {...props} style={transportStyles.listButton}>
      <Typography variant={variant} style={transportStyles.fill}>
        {text}
      </Typography>
      <ChevronRight size={24} color={COLORS.primaryColor} />
    </Touchable>
  );
}
