/*
 * Lays out a notice as a frame that folds, a measured view inside it, and the coloured box with
 * mark, dotted line, message and cross. `useFold` supplies the frame's style and takes the
 * measurement of the content. The content stays mounted while folded, so everything pressable is
 * switched off through `visible` as well. The caller owns that flag, and pressing the cross only
 * reports.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { DottedLine } from '../atoms/DottedLine';
import { GrayscaleOnConfig } from '../atoms/GrayscaleOnConfig';
import { IconButton } from '../atoms/IconButton';
import { Picture } from '../atoms/Picture';
import { TextOrElement } from '../atoms/TextOrElement';
import { useFold } from '../hooks/useFold';
import { useIsMonotone } from '../hooks/useIsMonotone';
import { COLORS, MONOCHROME_COLORS } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';
import type { TextVariant } from '../tokens/textStyles';

interface AnnouncementProps extends ViewProps {
  visible: boolean;
  isExclamationMarkVisible?: boolean;
  isVerticalLineVisible?: boolean;
  messageVariant?: TextVariant;
  /**
   * A longer message is cut off after this many lines.
   */
  messageNumberOfLines?: number;
  hasUnderline?: boolean;
  animationDuration?: number;
  /** Whether what is visible when it first shows stands there at once, without unfolding. */
  standsAtOnce?: boolean;
  /**
   * Falls on the view that is measured: padding given here counts towards the measured height, a
   * margin does not. `announcementStyle` dresses the coloured box within, and `style` the folding
   * frame.
   */
  containerStyle?: StyleProp<ViewStyle>;
  announcementStyle?: StyleProp<ViewStyle>;
  typographyStyle?: StyleProp<TextStyle>;
  /**
   * Makes the message a button. Without it the text has neither the role nor a press handler.
   */
  onMessagePress?(): void;
  /**
   * The cross is drawn only when this is given. To fold the bar, the caller must answer by setting
   * `visible` to false.
   */
  onClose?(): void;
  /**
   * Lets the bar follow the remote configuration into grey. The configuration alone changes
   * nothing: both must be true, for the background as for the mark.
   */
  isMonotoneSwitchEnable?: boolean;
  closeButtonTestID?: string;
}

/** A yellow notice bar that folds open and shut. */
export function Announcement({
  visible,
  isExclamationMarkVisible = true,
  isVerticalLineVisible = true,
  messageVariant = 'small3',
  messageNumberOfLines = 2,
  hasUnderline = true,
  animationDuration = 300,
  standsAtOnce,
  containerStyle,
  announcementStyle,
  typographyStyle,
  onMessagePress,
  onClose,
  isMonotoneSwitchEnable = false,
  closeButtonTestID,
  children,
  style,
  testID,
  ...boxProps
}: AnnouncementProps) {
  const { t } = useSprintfTranslation();
  // The measurement is taken from the view within the frame, not from the frame, whose own size is
  // what folding changes.
  const { frameStyle, onContentLayout } = useFold(visible, animationDuration, standsAtOnce);
  const isMonotone = useIsMonotone();
  // Both palettes have a `yellow`, so the box below needs no case of its own for grey tones.
  const { yellow } = isMonotone && isMonotoneSwitchEnable ? MONOCHROME_COLORS : COLORS;
  // A folded message must not remain a button, so it loses its role and its handler together. The
  // cross is disabled for the same reason.
  const isPressable = visible && onMessagePress !== undefined;

  // `style` comes after the fold's style and wins where both set a property. The other view
  // properties go to the coloured box, where the background yields to `announcementStyle`.
  return (
    <Animated.View aria-hidden={!visible} style={[frameStyle, style]} testID={testID}>
      <View onLayout={onContentLayout} style={containerStyle}>
        <View
          {...boxProps}
          testID={testID}
          style={[styles.box, { backgroundColor: yellow }, announcementStyle]}
        >
          {isExclamationMarkVisible && (
            <GrayscaleOnConfig isMonotoneSwitchEnable={isMonotoneSwitchEnable}>
              <Picture name="icExclamationMark/icExclamationMark" style={styles.mark} />
            </GrayscaleOnConfig>
          )}
          {isVerticalLineVisible && (
            <DottedLine axis="y" dotSize={2} gap={2} dotColor={COLORS.white} style={styles.divider} />
          )}
          <View style={styles.body}>
            <TextOrElement
              variant={messageVariant}
              numberOfLines={messageNumberOfLines}
              role={isPressable ? 'button' : undefined}
              onPress={isPressable ? onMessagePress : undefined}
              style={[hasUnderline && styles.underlined, typographyStyle]}
            >
              {children}
            </TextOrElement>
          </View>
          {onClose && (
            <IconButton
              source="icCross/icCross"
              size={30}
              tintColor={COLORS.darkGray}
              aria-label={t('close_button')}
              disabled={!visible}
              onPress={onClose}
              style={styles.close}
              testID={closeButtonTestID}
            />
          )}
        </View>
      </View>
    </Animated.View>
  );
}

/**
 * The body takes the width left over, which puts the cross at the far end. Its negative margins
 * pull it into the box's padding, nearer the corner, while the message keeps the full padding.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    borderRadius: 8,
    paddingVertical: SPACINGS.c10,
    paddingLeft: SPACINGS.c18,
    paddingRight: SPACINGS.c15,
  },
  mark: { width: 7, height: 29, marginTop: SPACINGS.c07 },
  divider: { marginLeft: SPACINGS.c15 },
  body: { flex: 1, justifyContent: 'center', marginVertical: SPACINGS.c05, marginHorizontal: SPACINGS.c10 },
  underlined: { textDecorationLine: 'underline' },
  close: { alignSelf: 'flex-start', marginTop: -SPACINGS.c08, marginRight: -SPACINGS.c08 },
});
