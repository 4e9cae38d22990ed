/*
 * Draws one selectable card of an entry method group, with a picture above its label. Selection is
 * held by the parent: a press reports the card's name, and the highlight follows isSelected.
 */
import type { EntryMethod } from '@tarvo/api/records';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable, type TouchableProps } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';

interface EntryMethodCardProps extends TouchableProps {
  name: EntryMethod;
  imageName: ImageKey;
  label: string;
  isSelected: boolean;
  onSelect(name: EntryMethod): void;
}

export function EntryMethodCard({
  name,
  imageName,
  label,
  isSelected,
  onSelect,
  style,
  ...props
}: EntryMethodCardProps) {
  // The remaining props are spread first, so a caller's role, aria-checked or onPress can't
  // replace the radio behaviour. The caller's style comes last in its array and does override the
  // card's own.
  return (
    <Touchable
      {...props}
      role="radio"
      aria-checked={isSelected}
      onPress={() => onSelect(name)}
      style={[styles.card, isSelected && styles.selected, style]}
    >
      <Picture name={imageName} style={styles.image} />
      <Typography variant="button2" style={styles.label}>
        {label}
      </Typography>
    </Touchable>
  );
}

/**
 * Both states have a border of width 2 and selection changes only its colour, so the card doesn't
 * resize when chosen.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    borderWidth: 2,
    borderRadius: 10,
    borderColor: COLORS.lightGray,
    backgroundColor: COLORS.white,
  },
  selected: { borderColor: COLORS.darkBlue },
  image: { width: '90%', height: 120 },
  label: { marginHorizontal: SPACINGS.c08, marginBottom: SPACINGS.c12, textAlign: 'center' },
});
