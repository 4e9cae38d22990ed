/*
 * Supplies the pieces of a wallet list: a divider, a titled head with room for an action, a
 * labelled value and a row with an icon. The last three draw the divider beneath themselves, so a
 * caller stacks them without adding lines of its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Drawing } from '../assets/icons/iconStyles';
import { type ThemeColor, useTheme } from '../theme/theme';
import { DimmingButton } from './DimmingButton';
import { WalletText } from './WalletText';

/**
 * Has a fixed length, so the dots do not give away how long the hidden value is.
 */
const HIDDEN_VALUE = '••••••••';

export function CustomDivider() {
  return <View style={{ height: 1, backgroundColor: useTheme().theme.colors.borderNeutral }} />;
}

/**
 * The title takes the free width through `flex: 1`, which pushes the action to the far edge.
 */
export function CustomListTitle({ title, action }: { title: string; action?: ReactNode }) {
  return (
    <View>
      <View style={styles.row}>
        <WalletText role="heading" variant="heading" style={styles.texts}>
          {title}
        </WalletText>
        {action}
      </View>
      <CustomDivider />
    </View>
  );
}

interface ItemTexts {
  primaryText: string;
  secondaryText: string;
}

/** A labelled value. A hidden one is not drawn at all, so that a screen reader cannot reach it either. */
export function CustomListItem({ primaryText, secondaryText, isHidden }: ItemTexts & { isHidden?: boolean }) {
  return (
    <View>
      <View accessible style={styles.value}>
        <WalletText variant="caption" color="textNeutralSecondary">
          {secondaryText}
        </WalletText>
        <WalletText variant="strong">{isHidden ? HIDDEN_VALUE : primaryText}</WalletText>
      </View>
      <CustomDivider />
    </View>
  );
}

interface IconRowProps extends ItemTexts {
  icon: Drawing;
  /**
   * A key into the theme's colours, not a colour value.
   */
  iconColor?: ThemeColor;
  /**
   * Without it the row is a plain View, with no button role and no dimming.
   */
  onPress?(): void;
}

export function IconRow({
  icon: Icon,
  iconColor = 'iconBrandDefault',
  primaryText,
  secondaryText,
  onPress,
}: IconRowProps) {
  const { colors } = useTheme().theme;
  // The two row types are different components, so a row that gains or loses `onPress` is mounted
  // anew.
  const Row = onPress ? DimmingButton : View;
  return (
    <View>
      <Row style={styles.row} {...(onPress && { onPress: () => onPress() })}>
        <Icon width={28} height={28} color={colors[iconColor]} />
        <View style={styles.texts}>
          <WalletText variant="strong">{primaryText}</WalletText>
          <WalletText variant="note" color="textNeutralSecondary">
            {secondaryText}
          </WalletText>
        </View>
      </Row>
      <CustomDivider />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 12 },
  texts: { flex: 1 },
  value: { gap: 2, paddingVertical: 10 },
});
