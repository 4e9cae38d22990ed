/*
 * Puts a header over a body that is shown only while the section is open, with separator lines
 * that depend on the state. The parent owns that state and gets the header's requests through
 * onToggle, which is passed on with the other header props.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Divider } from '../../atoms/Divider';
import { COLORS } from '../../tokens/colors';
import { CollapsibleHeader, type CollapsibleHeaderProps } from './CollapsibleHeader';

interface CollapsibleSectionProps extends Partial<CollapsibleHeaderProps>, PropsWithChildren {
  /**
   * Draws the standard line above the body while open, and under the header while collapsed.
   */
  hasSeparator?: boolean;
  separatorStyle?: StyleProp<ViewStyle>;
  /** A heavier line under the body, in place of the standard one above it. */
  hasUnderChildrenSeparator?: boolean;
  underChildrenSeparatorStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * The widths are multiples of the thinnest line the screen can draw: three for the heavy one, two
 * for the standard one.
 */
function Separator({ isHeavy, style }: { isHeavy?: boolean; style?: StyleProp<ViewStyle> }) {
  return (
    <Divider
      color={COLORS.couponGrey}
      width={(isHeavy ? 3 : 2) * StyleSheet.hairlineWidth}
      style={[styles.separator, style]}
    />
  );
}

/**
 * Open by default, so a section without isExpanded shows its body.
 */
export function CollapsibleSection({
  isExpanded = true,
  hasSeparator = true,
  separatorStyle,
  hasUnderChildrenSeparator = false,
  underChildrenSeparatorStyle,
  contentContainerStyle,
  children,
  ...headerProps
}: CollapsibleSectionProps) {
  // Collapsing unmounts the body, so state held inside it is lost. An open section without
  // children draws no line either. While open, the flush style comes after separatorStyle, so a
  // top margin from the caller applies only when collapsed.
  return (
    <View style={[styles.section, contentContainerStyle]}>
      <CollapsibleHeader {...headerProps} isExpanded={isExpanded} />
      {isExpanded && Boolean(children) && (
        <>
          {hasSeparator && !hasUnderChildrenSeparator && <Separator style={[separatorStyle, styles.flush]} />}
          {children}
          {hasUnderChildrenSeparator && <Separator isHeavy style={underChildrenSeparatorStyle} />}
        </>
      )}
      {!isExpanded && hasUnderChildrenSeparator && <Separator isHeavy />}
      {!isExpanded && hasSeparator && <Separator style={separatorStyle} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { backgroundColor: COLORS.white },
  separator: { marginHorizontal: 14 },
  flush: { marginTop: 0 },
});
