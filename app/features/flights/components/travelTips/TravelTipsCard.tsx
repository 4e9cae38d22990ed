/*
 * Draws a white card with a row of one or two icons, and below it whatever children the caller
 * passes. It can be pressed only when the caller gives it a handler, and it keeps no state of its
 * own.
 */
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface TravelTipsCardProps {
  leftIcon: ImageKey;
  rightIcon?: ImageKey;
  children?: ReactNode;
  onPress?(): void;
  testID?: string;
}

export function TravelTipsCard({ leftIcon, rightIcon, children, onPress, testID }: TravelTipsCardProps) {
  // Without a handler the card is a plain View, so that a card with nothing to open does not react
  // to a press.
  const Card = onPress ? Touchable : View;
  return (
    <Card {...(onPress && { onPress })} testID={testID} style={styles.card}>
      <View style={styles.icons}>
        <Picture name={leftIcon} size={28} />
        {rightIcon && <Picture name={rightIcon} size={20} />}
      </View>
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 155,
    minHeight: 155,
    gap: SPACINGS.c02,
    padding: SPACINGS.c12,
    borderRadius: 10,
    backgroundColor: COLORS.white,
  },
  icons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: SPACINGS.c06,
  },
});
