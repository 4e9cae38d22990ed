/*
 * Shows a trigger, by default an info icon, with a bubble attached to it. Left to itself it is a
 * button that toggles local state; once tipShadowBoxVisible is given, the trigger is a plain view
 * and that value decides. Placing and measuring are up to TooltipBubble, which gets the remaining
 * props.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Picture } from '../../atoms/Picture';
import { useToggle } from '../../hooks/useToggle';
import { SPACINGS } from '../../tokens/spacings';
import { TooltipBubble, type TooltipBubbleProps } from './TooltipBubble';

interface TooltipProps extends TooltipBubbleProps {
  trigger?: ReactNode;
  /** When given, decides in place of the taps whether the bubble shows. */
  tipShadowBoxVisible?: boolean;
}

export function Tooltip({ trigger, tipShadowBoxVisible, ...bubbleProps }: TooltipProps) {
  const { t } = useSprintfTranslation();
  // Hooks must run on each render, so this state exists even while the caller decides, and counts
  // again if tipShadowBoxVisible becomes undefined.
  const [isOpen, toggle] = useToggle();
  const face = trigger ?? <Picture name="icInfo/icInfo" />;

  // The bubble's key holds width and screenOffset: a change of either mounts a new one, which is
  // measured without the old shift.
  return (
    <View style={styles.container}>
      {tipShadowBoxVisible === undefined ? (
        <Pressable
          role="button"
          aria-label={t('widget_information_label')}
          aria-expanded={isOpen}
          hitSlop={SPACINGS.c10}
          onPress={toggle}
          style={styles.trigger}
        >
          {face}
        </Pressable>
      ) : (
        <View style={styles.trigger}>{face}</View>
      )}
      {(tipShadowBoxVisible ?? isOpen) && (
        <TooltipBubble key={`${bubbleProps.width}/${bubbleProps.screenOffset}`} {...bubbleProps} />
      )}
    </View>
  );
}

/**
 * The bubble lies outside the container's bounds, so the container is raised to keep later
 * siblings from covering it.
 */
const styles = StyleSheet.create({ container: { zIndex: 1 }, trigger: { marginHorizontal: SPACINGS.c04 } });
