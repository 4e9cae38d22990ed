/*
 * Draws a header above content that folds. The caller owns the open state: a press merely reports
 * the opposite of `isExpanded`, and nothing moves until the new value comes back as a prop. Either
 * the whole header is the button or just its arrow, and both share the same press handler,
 * disabled state and expanded state.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import type { ImageKey } from '../assets/images';
import { ExpandableView } from '../atoms/ExpandableView';
import { IconButton } from '../atoms/IconButton';
import { Picture } from '../atoms/Picture';
import { TextOrElement } from '../atoms/TextOrElement';
import type { TextVariant } from '../tokens/textStyles';

export interface AccordionProps extends ViewProps {
  title?: ReactNode;
  titleVariant?: TextVariant;
  isExpanded?: boolean;
  /**
   * Receives the state asked for, not the current one: `true` when a closed accordion is pressed.
   */
  onToggle?(isExpanded: boolean): void;
  isDisabled?: boolean;
  /**
   * The arrow is then an `IconButton` with a label of its own, and `renderArrowIcon` and
   * `arrowIconStyle` have no effect.
   */
  isOnlyArrowPressable?: boolean;
  arrowIconSize?: number;
  arrowIconDefault?: ImageKey;
  arrowIconExpanded?: ImageKey;
  /**
   * Takes the place of the built-in picture, so the arrow's icons, size and style are ignored.
   */
  renderArrowIcon?(isExpanded: boolean): ReactNode;
  arrowIconStyle?: StyleProp<ViewStyle>;
  animationDuration?: number;
  headerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

export function Accordion({
  title,
  titleVariant = 'button2',
  isExpanded = false,
  onToggle,
  isDisabled = false,
  isOnlyArrowPressable = false,
  arrowIconSize = 20,
  arrowIconDefault = 'ic_arrow/ic_arrow',
  arrowIconExpanded = 'icUpArrow/icUpArrow',
  renderArrowIcon,
  arrowIconStyle,
  animationDuration,
  headerStyle,
  contentContainerStyle,
  children,
  ...viewProps
}: AccordionProps) {
  const { t } = useSprintfTranslation();
  const arrow = isExpanded ? arrowIconExpanded : arrowIconDefault;
  // Spread into whichever element is the button, so that a screen reader hears the same state in
  // both modes.
  const toggle = {
    'aria-expanded': isExpanded,
    disabled: isDisabled,
    onPress: () => onToggle?.(!isExpanded),
  };
  const titleArea = (
    <View style={styles.title}>
      <TextOrElement variant={titleVariant}>{title}</TextOrElement>
    </View>
  );

  // The remaining view properties, `style` among them, go to the outermost view and so cover
  // header and content together.
  return (
    <View {...viewProps}>
      {isOnlyArrowPressable ? (
        <View style={[styles.header, headerStyle]}>
          {titleArea}
          <IconButton
            {...toggle}
            source={arrow}
            size={arrowIconSize}
            aria-label={t('widget_details_label')}
          />
        </View>
      ) : (
        <Pressable {...toggle} role="button" style={[styles.header, headerStyle]}>
          {titleArea}
          {renderArrowIcon ? (
            renderArrowIcon(isExpanded)
          ) : (
            <Picture name={arrow} size={arrowIconSize} style={arrowIconStyle} />
          )}
        </Pressable>
      )}
      <ExpandableView
        isExpanded={isExpanded}
        animationDuration={animationDuration}
        contentContainerStyle={contentContainerStyle}
      >
        {children}
      </ExpandableView>
    </View>
  );
}

/**
 * The title takes all the width that the arrow leaves, which keeps the arrow at the end of the row
 * and makes a long title wrap before it.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
