/*
 * Stacks a picture, the children, a heading and an optional description in the centre, in that
 * order.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Drawing } from '../assets/icons/iconStyles';
import { useTheme } from '../theme/theme';
import { Description, WalletText } from './WalletText';

export interface MessageProps {
  /**
   * A component rather than an element, so that Message can set its size and theme colour itself.
   */
  picture?: Drawing;
  title: string;
  /**
   * An empty string counts as absent, so it leaves no extra gap below the title.
   */
  message?: string;
}

export function Message({ picture: Picture, title, message, children }: PropsWithChildren<MessageProps>) {
  const { colors } = useTheme().theme;
  return (
    <View style={styles.message}>
      {Picture && <Picture width={96} height={96} color={colors.iconBrandDefault} />}
      {children}
      <WalletText role="heading" variant="title" isCentred>
        {title}
      </WalletText>
      {message ? <Description>{message}</Description> : null}
    </View>
  );
}

const styles = StyleSheet.create({ message: { alignItems: 'center', gap: 12 } });
