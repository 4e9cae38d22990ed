/*
 * Puts an optional heading above a block of content. With neither title nor subtitle the heading
 * view is left out altogether, so that the section's gap adds no space above the content.
 */
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { Typography } from '../atoms/Typography';
import { SPACINGS } from '../tokens/spacings';

interface TitledSectionProps extends ViewProps {
  title?: string;
  subtitle?: string;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

export function TitledSection({
  title,
  subtitle,
  style,
  contentContainerStyle,
  children,
  ...viewProps
}: TitledSectionProps) {
  // style is merged after the spread, so a caller's style adds to the section's gap instead of
  // replacing it.
  return (
    <View {...viewProps} style={[styles.section, style]}>
      {Boolean(title || subtitle) && (
        <View style={styles.heading}>
          {Boolean(title) && (
            <Typography role="heading" variant="header5">
              {title}
            </Typography>
          )}
          {Boolean(subtitle) && <Typography variant="small1">{subtitle}</Typography>}
        </View>
      )}
      <View style={[styles.section, contentContainerStyle]}>{children}</View>
    </View>
  );
}

/**
 * The section style serves twice: it separates the heading from the content, and the children from
 * one another.
 */
const styles = StyleSheet.create({ section: { gap: SPACINGS.c12 }, heading: { gap: SPACINGS.c04 } });
