/*
 * Stacks a sheet's buttons in a column and decides what a press does to the sheet around them.
 */
import { StyleSheet, View } from 'react-native';
import { PillButton, type PillButtonProps } from '../../atoms/PillButton';
import { SPACINGS } from '../../tokens/spacings';

export interface SheetButton extends PillButtonProps {
  /** Dismisses the sheet before `onPress` runs. */
  dismissOnPress?: boolean;
}

interface SheetButtonsProps {
  buttons: SheetButton[];
  dismiss(): void;
  /** Its buttons are still in sight then, but have been answered. */
  isLeaving(): boolean;
}

/**
 * Keys are positions, so a button's inner state belongs to its place in the list.
 */
export function SheetButtons({ buttons, dismiss, isLeaving }: SheetButtonsProps) {
  return (
    <View style={styles.column}>
      {buttons.map(({ dismissOnPress, onPress, ...button }, position) => (
        <PillButton
          key={position}
          {...button}
          onPress={(event) => {
            // Without this a second tap during the leaving animation would run `onPress` again.
            if (isLeaving()) return;
            // `onPress` still runs after this, within the same press.
            if (dismissOnPress) dismiss();
            onPress?.(event);
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ column: { marginTop: SPACINGS.c12, gap: SPACINGS.c16 } });
