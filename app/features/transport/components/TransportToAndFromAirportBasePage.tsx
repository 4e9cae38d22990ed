/*
 * Provides the scrolling page body, with an optional heading above an evenly spaced column of
 * children.
 */
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';

interface BasePageProps
  extends Pick<ScrollViewProps, 'children' | 'style' | 'contentContainerStyle' | 'testID'> {
  title?: string;
}

/**
 * The caller's contentContainerStyle comes after the page's own and wins where both set a value,
 * so a caller that only adds bottom space keeps the side padding.
 */
export function TransportToAndFromAirportBasePage({
  title,
  children,
  contentContainerStyle,
  ...props
}: BasePageProps) {
  return (
    <ScrollView {...props} contentContainerStyle={[styles.content, contentContainerStyle]}>
      {Boolean(title) && (
        <Typography role="heading" variant="header1" style={styles.title}>
          {title}
        </Typography>
      )}
      <View style={styles.column}>{children}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: SPACINGS.c16 },
  title: { marginTop: SPACINGS.c40, marginBottom: SPACINGS.c20 },
  column: { gap: SPACINGS.c20 },
});
