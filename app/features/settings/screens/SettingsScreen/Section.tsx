/*
 * Gives the settings their two levels of titled blocks. Section wraps its content in a View, while
 * Subsection starts with a divider and returns a fragment, so its parts become direct children of
 * the block around it.
 */
import { Divider } from '@tarvo/ui/atoms/Divider';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

/**
 * Whatever else a View accepts, such as a style, goes to the outer View.
 */
export function Section({ title, children, ...viewProps }: ViewProps & { title: string }) {
  return (
    <View {...viewProps}>
      <Typography role="heading" variant="header3DarkBlue" style={styles.title}>
        {title}
      </Typography>
      {children}
    </View>
  );
}

export function Subsection({ title, children }: PropsWithChildren<{ title?: string }>) {
  return (
    <>
      <Divider color={COLORS.separatorGray} />
      <Typography role="heading" variant="header9" style={styles.subtitle}>
        {title}
      </Typography>
      {children}
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: SPACINGS.c08 },
  subtitle: { marginTop: SPACINGS.c20 },
});
