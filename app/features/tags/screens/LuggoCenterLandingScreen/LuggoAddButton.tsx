/*
 * A dashed box with a plus-style role in the tag list: pressing it is left to the caller, while
 * label, colour and disabled state are set here.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable, type TouchableProps } from '@tarvo/ui/atoms/Touchable';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';

export function LuggoAddButton({ disabled, style, ...props }: Omit<TouchableProps, 'children'>) {
  const { t } = useSprintfTranslation();
  // One colour for border and picture, so both turn gray together.
  const color = disabled ? COLORS.luggoDisabledGray : COLORS.darkBlue;
  // The box holds a picture and no text, so the label is what gives the button its accessible
  // name.
  return (
    <Touchable
      aria-label={t('luggo_add_tag_label')}
      disabled={disabled}
      style={[styles.box, { borderColor: color }, style]}
      {...props}
    >
      <Picture name="addLuggo/addLuggo" tint={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    padding: SPACINGS.c20,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
  },
});
