/*
 * Draws a card with a shadow, a colored title bar at the top and the children below it. The card's
 * look is put together from the defaults here and passed to ShadowView, and the remaining view
 * props are spread after it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { ShadowView } from '../atoms/ShadowView';
import { TextOrElement } from '../atoms/TextOrElement';
import { COLORS } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';
import type { TextVariant } from '../tokens/textStyles';

export interface TitleShadowViewProps extends ViewProps {
  /**
   * The bar is rendered without a title too, with its padding and color.
   */
  title?: ReactNode;
  titleVariant?: TextVariant;
  titleBackgroundColor?: string;
  titleStyle?: StyleProp<ViewStyle>;
  cornerRadius?: number;
  /** Laid over the card's look, whereas `style` replaces it. */
  containerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  shadowRadius?: number;
  /**
   * Exactly 0 also sets the elevation to 0, since Android draws its shadow from the elevation.
   * Undefined or another number keeps it at 3.
   */
  shadowOpacity?: number;
}

export function TitleShadowView({
  title,
  titleVariant = 'header9',
  titleBackgroundColor = COLORS.valetParkingGreen,
  titleStyle,
  cornerRadius = 8,
  containerStyle,
  contentContainerStyle,
  shadowRadius,
  shadowOpacity,
  children,
  ...viewProps
}: TitleShadowViewProps) {
  // A border radius alone doesn't clip children, so the bar repeats the card's radius at its top
  // corners. A radius set through containerStyle doesn't reach the bar; cornerRadius changes both.
  const topCorners = { borderTopLeftRadius: cornerRadius, borderTopRightRadius: cornerRadius };
  return (
    <ShadowView
      style={[{ backgroundColor: COLORS.white, borderRadius: cornerRadius }, containerStyle]}
      radius={shadowRadius}
      opacity={shadowOpacity}
      elevation={shadowOpacity === 0 ? 0 : 3}
      {...viewProps}
    >
      <View style={[styles.titleBar, { backgroundColor: titleBackgroundColor }, topCorners, titleStyle]}>
        <TextOrElement variant={titleVariant}>{title}</TextOrElement>
      </View>
      <View style={contentContainerStyle}>{children}</View>
    </ShadowView>
  );
}

const styles = StyleSheet.create({
  titleBar: { paddingVertical: SPACINGS.c05, paddingHorizontal: SPACINGS.c20 },
});
