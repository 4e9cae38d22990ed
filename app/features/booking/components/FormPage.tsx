/*
 * Lays a scrolling body above a footer and moves both out of the way of the keyboard. A single
 * number, the lift, feeds the bottom padding of the scrolled content and the upward slide of the
 * footer. A parent holds the page by its ref and hands over a field's view, which is measured
 * against the content view and scrolled to after a short wait.
 */
import { useKeyboardHeight } from '@tarvo/ui/hooks/useKeyboardHeight';
import { useKeyboardVisibility } from '@tarvo/ui/hooks/useKeyboardVisibility';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { type ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

const FOOTER_SLIDE_MS = 100;
const KEYBOARD_SETTLE_MS = 300;

export interface FormPageHandle {
  /** Brings a field to the top of the page, once the keyboard has come up. */
  scrollToField(field: View | null, roomAbove?: number): void;
}

interface FormPageProps extends ScrollViewProps {
  ref?: Ref<FormPageHandle>;
  footer: ReactNode;
}

/** A scrolling page whose footer stays above the keyboard. */
export function FormPage({ ref, footer, children, ...pageProps }: FormPageProps) {
  const page = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const scrollTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [, keyboardHeight] = useKeyboardHeight();
  const { isListen, isKeyboardHidden } = useKeyboardVisibility(['android']);
  // While the hook listens and reports the keyboard as hidden, the lift is 0 whatever height is
  // still held. Otherwise the height counts as it is.
  const lift = isListen && isKeyboardHidden ? 0 : keyboardHeight;
  const footerStyle = useAnimatedStyle(
    () => ({ transform: [{ translateY: withTiming(-lift, { duration: FOOTER_SLIDE_MS }) }] }),
    [lift],
  );

  // A scroll that is still waiting is dropped when the page goes away.
  useEffect(() => () => clearTimeout(scrollTimer.current), []);
  useImperativeHandle(ref, () => ({
    scrollToField(field, roomAbove = SPACINGS.c20) {
      if (!content.current) return;
      field?.measureLayout(content.current, (_left, top) => {
        // The last request wins: a waiting scroll is dropped even if the new field needs none.
        clearTimeout(scrollTimer.current);
        // With a roomAbove of 20, a field at 300 scrolls the page to 280. One at 12 would give -8,
        // so the page stays where it is.
        if (top < roomAbove) return;
        scrollTimer.current = setTimeout(
          () => page.current?.scrollTo({ y: top - roomAbove, animated: true }),
          KEYBOARD_SETTLE_MS,
        );
      });
    },
  }));

  return (
    <View style={styles.screen}>
      <PageContainer
        ref={page}
        hasContentPadding={false}
        contentContainerStyle={{ paddingBottom: lift }}
        {...pageProps}
      >
        <View ref={content} collapsable={false} style={styles.content}>
          {children}
        </View>
      </PageContainer>
      <Animated.View style={footerStyle}>{footer}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.white },
  content: { padding: SPACINGS.c20 },
});
