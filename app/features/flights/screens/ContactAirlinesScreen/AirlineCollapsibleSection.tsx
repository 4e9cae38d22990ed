/*
 * Shows a header row that opens and closes the content below it. Each section holds its own open
 * state and starts closed, so several can be open at once. The caller is told of each toggle just
 * before it happens, which gives it the chance to set up an animation.
 */
import type { ImageSource } from '@tarvo/platform/image/types';
import { Divider } from '@tarvo/ui/atoms/Divider';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { Chevron } from '@tarvo/ui/molecules/CollapsibleSection/Chevron';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Sizes both the image and its column, so that titles line up even where an airline has no logo.
 */
const ICON_SIZE = 30;

interface AirlineCollapsibleSectionProps {
  title: string;
  children: ReactNode;
  leftIcon?: ImageSource;
  onToggle(): void;
  /**
   * When false, the header can't be pressed and shows no chevron.
   */
  enabled?: boolean;
  testID?: string;
}

export function AirlineCollapsibleSection(props: AirlineCollapsibleSectionProps) {
  const { title, children, leftIcon, onToggle, enabled = true, testID } = props;
  const [isExpanded, setIsExpanded] = useState(false);

  function toggle() {
    // Must come before the state change: a layout animation has to be configured before the layout
    // that it animates. Children are mounted only while the section is open, so closing it
    // discards any state they hold.
    onToggle();
    setIsExpanded(!isExpanded);
  }

  return (
    <View>
      <Touchable
        aria-expanded={isExpanded}
        disabled={!enabled}
        onPress={toggle}
        testID={testID}
        style={styles.header}
      >
        <View style={styles.icon}>
          {leftIcon && <ImageWithFallback source={leftIcon} size={ICON_SIZE} resizeMode="contain" />}
        </View>
        <Typography variant="button2" style={styles.title}>
          {title}
        </Typography>
        {enabled && <Chevron isExpanded={isExpanded} isRightArrow={false} />}
      </Touchable>
      <Divider color={COLORS.separatorGray} />
      {isExpanded && children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c12, minHeight: 60 },
  icon: { width: ICON_SIZE },
  title: { flex: 1 },
});
