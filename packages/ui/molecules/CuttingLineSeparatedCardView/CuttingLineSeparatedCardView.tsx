/*
 * Stacks a titled card, a perforated line and a footer into one ticket, each with its own shadow
 * behind it. All three report their layout, and the heights are used to build a backdrop of the
 * same shape when a background picture is wanted. Until then the parts paint themselves white;
 * afterwards they turn transparent and let the backdrop through. A press handler wraps the whole
 * ticket in one pressable.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import type { ImageKey } from '../../assets/images';
import { useLayout } from '../../hooks/useLayout';
import { COLORS } from '../../tokens/colors';
import type { TextVariant } from '../../tokens/textStyles';
import { CuttingLineDivider, type CuttingLineDividerProps } from '../CuttingLineDivider';
import { TitleShadowView } from '../TitleShadowView';
import { corners, FIXED_CORNER_RADIUS } from './corners';
import { TicketBackdrop } from './TicketBackdrop';
import { TicketShadow } from './TicketShadow';

interface CuttingLineSeparatedCardViewProps extends ViewProps {
  headerTitle?: ReactNode;
  headerTitleVariant?: TextVariant;
  headerBackgroundColor?: string;
  headerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Its style is applied last and can replace the background. Its disableShadow has no effect,
   * since the divider's own shadow is always off here.
   */
  cuttingLineDividerProps?: CuttingLineDividerProps;
  footer?: ReactNode;
  /**
   * Rounds the titled card and the footer. The title strip and the backdrop keep
   * FIXED_CORNER_RADIUS whatever is given here.
   */
  cornerRadius?: number;
  disableShadow?: boolean;
  backgroundImage?: ImageKey;
  backgroundImageStyle?: StyleProp<ViewStyle>;
  onPress?(): void;
  /** A screen reader cannot reach a button inside another, so such a ticket takes touches without being one. */
  holdsButtons?: boolean;
}

const BUTTON = { role: 'button' } as const;
/**
 * Presses still work, but the ticket is neither a single accessibility element, which would hide
 * the buttons inside it, nor a stop for the keyboard.
 */
const TOUCH_ONLY = { accessible: false, tabIndex: -1 } as const;

/** A ticket: a titled card and a footer, joined by a perforation. */
export function CuttingLineSeparatedCardView({
  headerTitle,
  headerTitleVariant,
  headerBackgroundColor,
  headerStyle,
  contentContainerStyle,
  cuttingLineDividerProps,
  footer,
  cornerRadius = 8,
  disableShadow = false,
  backgroundImage,
  backgroundImageStyle,
  onPress,
  holdsButtons = false,
  testID,
  children,
  ...viewProps
}: CuttingLineSeparatedCardViewProps) {
  const [headerLayout, onHeaderLayout] = useLayout();
  const [lineLayout, onLineLayout] = useLayout();
  const [footerLayout, onFooterLayout] = useLayout();

  // On the first pass no layout is known, so there is no backdrop. The layout objects are tested
  // rather than their heights, so an empty footer of height 0 does not hold the picture back.
  const backdrop = backgroundImage && headerLayout && lineLayout && footerLayout && (
    <TicketBackdrop
      heights={{ header: headerLayout.height, cuttingLine: lineLayout.height, footer: footerLayout.height }}
      image={backgroundImage}
      imageStyle={backgroundImageStyle}
    />
  );
  // Depends on the backdrop itself, not on the image prop: turning transparent before the
  // measuring is done would leave the ticket without any white.
  const fill = { backgroundColor: backdrop ? COLORS.transparent : COLORS.white };

  // The backdrop comes first so that the other parts are painted over it. The testID goes to the
  // pressable if there is one, so it is never on both.
  const card = (
    <View {...viewProps} testID={onPress ? undefined : testID}>
      {backdrop}
      <View onLayout={onHeaderLayout}>
        {!disableShadow && <TicketShadow part="header" />}
        <TitleShadowView
          title={headerTitle}
          titleVariant={headerTitleVariant}
          titleBackgroundColor={headerBackgroundColor}
          titleStyle={[headerStyle, corners(FIXED_CORNER_RADIUS, 0)]}
          contentContainerStyle={contentContainerStyle}
          shadowOpacity={0}
          style={[corners(cornerRadius, 0), fill]}
        >
          {children}
        </TitleShadowView>
      </View>
      <View onLayout={onLineLayout} style={styles.cuttingLine}>
        {!disableShadow && <TicketShadow part="cuttingLine" />}
        <CuttingLineDivider
          {...cuttingLineDividerProps}
          disableShadow
          style={[backdrop && fill, cuttingLineDividerProps?.style]}
        />
      </View>
      <View onLayout={onFooterLayout}>
        {!disableShadow && <TicketShadow part="footer" />}
        <View style={[corners(0, cornerRadius), fill]}>{footer}</View>
      </View>
    </View>
  );

  return onPress ? (
    <Pressable {...(holdsButtons ? TOUCH_ONLY : BUTTON)} onPress={onPress} testID={testID}>
      {card}
    </Pressable>
  ) : (
    card
  );
}

/**
 * Lifts the line above the footer, which comes later and would otherwise be painted over it
 * wherever the two overlap.
 */
const styles = StyleSheet.create({ cuttingLine: { zIndex: 1 } });
