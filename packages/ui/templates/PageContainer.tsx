/*
 * Wraps a `ScrollView` with the page's ground, padding and keyboard behaviour. Remaining props are
 * spread last, so a caller can override the defaults set before them, while both style props are
 * merged instead.
 */
import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { COLORS } from '../tokens/colors';
import { fixStyles } from '../tokens/fixStyles';
import { SPACINGS } from '../tokens/spacings';

const INDICATOR_INSETS = { top: 0, bottom: 0, right: 0 };

interface PageContainerProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  hasContentPadding?: boolean;
}

/** The white scrolling page. A caller's bottom padding is added to the page's own. */
export function PageContainer({
  hasContentPadding = true,
  contentContainerStyle,
  style,
  ...props
}: PageContainerProps) {
  // Flattening is needed because the style may be a nested array, such as a foot's room followed
  // by the caller's own style.
  const callerPadding = StyleSheet.flatten(contentContainerStyle)?.paddingBottom;
  // A caller's 80 becomes 80 plus `SPACINGS.c20`, or plain 80 without content padding. The sum
  // stands last in the style list, or the caller's 80 would replace the page's padding.
  const paddingBottom =
    (typeof callerPadding === 'number' ? callerPadding : 0) + (hasContentPadding ? SPACINGS.c20 : 0);

  return (
    <ScrollView
      // A page without controls could otherwise not be scrolled by keyboard.
      tabIndex={0}
      keyboardShouldPersistTaps="handled"
      scrollIndicatorInsets={INDICATOR_INSETS}
      style={[styles.page, fixStyles.unexpectedHeaderWhiteLineFix, style]}
      contentContainerStyle={[
        styles.content,
        hasContentPadding && styles.padded,
        contentContainerStyle,
        { paddingBottom },
      ]}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  content: { flexGrow: 1 },
  padded: { paddingHorizontal: SPACINGS.c20, paddingVertical: SPACINGS.c20 },
});
