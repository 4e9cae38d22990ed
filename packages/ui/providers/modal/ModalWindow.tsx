/*
 * Draws the app's modal as a system window with an optional header above the content. The caller
 * decides when it is open. The window turns `onBack` over to the system's close request and
 * `onClose` to the header, so the two ways out can behave differently. `useIsContentReady` drives
 * the opacity, which hides new content until a frame has passed.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { device } from '@tarvo/platform/device';
import { type ReactElement, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SystemWindow } from '../../atoms/SystemWindow';
import { useCachedSafeAreaInsets } from '../../hooks/useCachedSafeAreaInsets';
import { COLORS } from '../../tokens/colors';
import { ModalHeader } from './ModalHeader';
import type { ModalOptions } from './modalContext';

interface ModalWindowProps {
  isOpen: boolean;
  content: ReactElement | null;
  options: ModalOptions;
  onClose: () => void;
  /** The system's way to close, Android's back key. */
  onBack: () => void;
}

/** New content stays unseen for a frame, until it has been laid out. */
function useIsContentReady(isOpen: boolean, content: ReactElement | null) {
  const [readyContent, setReadyContent] = useState<ReactElement | null>(null);
  useEffect(() => {
    // On closing, the content outlasts `isOpen`. Leaving the state alone keeps it visible while
    // the window animates out.
    if (!isOpen && content) return;
    if (!content) return setReadyContent(null);
    // The cleanup cancels this frame if the content changes first, so a replaced element is not
    // marked as ready.
    const frame = requestAnimationFrame(() => setReadyContent(content));
    return () => cancelAnimationFrame(frame);
  }, [isOpen, content]);
  // Compared by identity, so the very render that swaps A for B already gives false, before any
  // effect has run.
  return readyContent === content;
}

export function ModalWindow({ isOpen, content, options, onClose, onBack }: ModalWindowProps) {
  const { showHeader = true, transparent = false, animationType = 'slide' } = options;
  const { t } = useSprintfTranslation();
  const { top } = useCachedSafeAreaInsets();
  const isReady = useIsContentReady(isOpen, content);
  // The top inset is applied once. With a `top` of 47, an iOS header gets 47 and the wrapper 0;
  // otherwise the wrapper pads by 47.
  const isInsetInHeader = showHeader && device.os() === 'ios';

  return (
    <SystemWindow
      aria-label={options.title || options.label || t('control_dialog')}
      visible={isOpen}
      transparent={transparent}
      animationType={animationType}
      presentationStyle="overFullScreen"
      onRequestClose={onBack}
    >
      {/* On Android a modal window lies outside the app's own gesture root. */}
      <GestureHandlerRootView
        style={[
          styles.fill,
          !transparent && (showHeader ? styles.dark : styles.light),
          { paddingTop: isInsetInHeader ? 0 : top, opacity: isReady ? 1 : 0 },
        ]}
      >
        {showHeader && <ModalHeader {...options} topInset={isInsetInHeader ? top : 0} onClose={onClose} />}
        <View style={[styles.fill, !transparent && styles.light]}>{content}</View>
      </GestureHandlerRootView>
    </SystemWindow>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  dark: { backgroundColor: COLORS.darkBlue },
  light: { backgroundColor: COLORS.white },
});
