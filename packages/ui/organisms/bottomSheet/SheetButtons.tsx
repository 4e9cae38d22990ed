import { StyleSheet, View } from 'react-native';
import { PillButton, type PillButtonProps } from '../../atoms/PillButton';
import { SPACINGS } from '../../tokens/spacings';

export interface SheetButton extends PillButtonProps {
  /** Dismisses the sheet before `onPress` runs. */
  dismissOnPress?: boolean;
}

export function SheetButtons({ buttons, dismiss }: { buttons: SheetButton[]; dismiss: () => void }) {
  return (
    <View style={styles.column}>
      {buttons.map(({ dismissOnPress, onPress, ...button }, position) => (
        <PillButton
          key={position}
          {...button}
          onPress={(event) => {
            if (dismissOnPress) dismiss();
            onPress?.(event);
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ column: { marginTop: SPACINGS.c12, gap: SPACINGS.c16 } });
