import { StyleSheet } from 'react-native';
import { Typography, type TypographyProps } from './Typography';

/** A pressable text. It may stand inside another text. */
export function LinkText({ style, ...props }: TypographyProps) {
  return <Typography role="link" style={[styles.link, style]} {...props} />;
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
