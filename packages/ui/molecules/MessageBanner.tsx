/*
 * Draws a message on a padded, full-colour strip, announced politely as a status unless the caller
 * makes it an alert.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Typography } from '../atoms/Typography';
import { COLORS } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';

interface MessageBannerProps {
  message?: string;
  /** An alert is read out as soon as it comes up. */
  role?: 'status' | 'alert';
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function MessageBanner({
  message,
  role = 'status',
  backgroundColor = COLORS.darkBlue,
  style,
  textStyle,
}: MessageBannerProps) {
  // `style` comes after the background colour, so a background set there wins over the prop. The
  // strip is drawn even when there is no message, so callers decide whether to mount it.
  return (
    <View style={[styles.strip, { backgroundColor }, style]}>
      <Typography role={role} variant="body5" style={[styles.message, textStyle]}>
        {message}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({ strip: { padding: SPACINGS.c16 }, message: { textAlign: 'center' } });
