import { useHeaderHeight } from '@react-navigation/elements';
import { isIOS } from '@tarvo/core/device/platform';
import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';
import { keyboard } from '@tarvo/platform/keyboard';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { type PropsWithChildren, useRef } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

const USUAL_HIDE_MS = 220;

const setHideDuration = (durationMs: number) => keyboard.setHideAnimation({ durationMs, delayMs: 0 });

function IosAvoidingView({ children }: PropsWithChildren) {
  const headerHeight = useHeaderHeight();
  return (
    <KeyboardAvoidingView
      behavior="position"
      keyboardVerticalOffset={headerHeight}
      style={styles.fill}
      contentContainerStyle={styles.fill}
    >
      {children}
    </KeyboardAvoidingView>
  );
}

/** The whole app already shrinks above Android's keyboard; here it grows back at once, without a gap under the bar. */
function AndroidAvoidingView({ children }: PropsWithChildren) {
  const hasLeft = useRef(false);
  const nudge = useRef<ReturnType<typeof setTimeout>>(undefined);

  useOnFocusChange({
    onFocus() {
      if (!hasLeft.current) return setHideDuration(0);
      // A changed value makes the avoidance measure again after the screen that was on top.
      setHideDuration(1);
      nudge.current = setTimeout(() => setHideDuration(0));
    },
    onBlur() {
      hasLeft.current = true;
      clearTimeout(nudge.current);
      setHideDuration(USUAL_HIDE_MS);
    },
  });

  return <View style={styles.fill}>{children}</View>;
}

export function ChatRoomSoftInputAvoidingView(props: PropsWithChildren) {
  return isIOS() ? <IosAvoidingView {...props} /> : <AndroidAvoidingView {...props} />;
}

const styles = StyleSheet.create({ fill: { flex: 1, backgroundColor: COLORS.lightGray } });
