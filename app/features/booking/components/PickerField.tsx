/*
 * Shows the picked text as a button and, on iOS alone, an expandable area under it for the
 * spinner. It keeps no state of its own: the parent passes isExpanded and has to change it in
 * answer to onPress.
 */
import { isIOS } from '@tarvo/core/device/platform';
import { ExpandableView } from '@tarvo/ui/atoms/ExpandableView';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

interface PickerFieldProps extends PropsWithChildren {
  text: string;
  onPress(): void;
  isExpanded: boolean;
  animationDuration: number;
  testID?: string;
}

/** What is picked. On iOS it folds out the spinner that it is given. */
export function PickerField({
  text,
  onPress,
  isExpanded,
  animationDuration,
  testID,
  children,
}: PickerFieldProps) {
  // Off iOS the children are not drawn, the text never turns blue, and aria-expanded stays
  // undefined, so that no folding is announced where nothing folds. The press itself works the
  // same on both.
  const hasSpinner = isIOS();
  return (
    <View>
      <Touchable
        aria-expanded={hasSpinner ? isExpanded : undefined}
        onPress={onPress}
        style={styles.field}
        testID={testID}
      >
        <Typography variant={hasSpinner && isExpanded ? 'header5Blue' : 'header5'}>{text}</Typography>
      </Touchable>
      {hasSpinner && (
        <ExpandableView isExpanded={isExpanded} animationDuration={animationDuration}>
          {children}
        </ExpandableView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { padding: SPACINGS.c20, borderRadius: 8, backgroundColor: COLORS.white },
});
