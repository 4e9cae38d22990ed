/*
 * Opens and closes a portrait below a titled row. The shared value `reveal` runs from 0 to 1 and
 * drives the caret, the height and the opacity together, while the state `isExpanded` switches
 * touches and screen reader access at the moment of the press. The portrait stays mounted while
 * closed, at zero height. Without a URI the row still appears, but there is no area to open.
 */
import { Image } from '@tarvo/platform/image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Assets } from '../assets/Assets';
import { CustomDivider, CustomListTitle } from '../components/CustomList';
import { DimmingButton } from '../components/DimmingButton';
import { WalletText } from '../components/WalletText';
import { useT } from '../texts/translate';
import { useTheme } from '../theme/theme';
import { useResponsive } from '../theme/useResponsive';

const GAP = 16;
const BLUR_RADIUS = 18;
const { CaretDown } = Assets.Icons.Regular;

export interface PhotoSectionProps {
  /**
   * Blurs the portrait; it does not close the section or block the toggle.
   */
  isHidden: boolean;
  portraitUri?: string;
  /**
   * Runs once the opening animation is complete, when the full height is there to scroll to.
   */
  onPhotoExpanded?(): void;
}

export function PhotoSection({ isHidden, portraitUri, onPhotoExpanded }: PhotoSectionProps) {
  const t = useT();
  const { colors } = useTheme().theme;
  const { ms } = useResponsive();
  const [isExpanded, setIsExpanded] = useState(false);
  const reveal = useSharedValue(0);

  const size = { width: ms(140), height: ms(152) };
  // The animation needs a number to grow to, so this must equal the content: margin, portrait,
  // margin and the divider's 1 point. With a portrait 152 high that is 16 + 152 + 16 + 1 = 185.
  // Changing the styles without this sum would cut the content off or leave a gap.
  const revealHeight = GAP + size.height + GAP + 1;
  const caretStyle = useAnimatedStyle(() => ({ transform: [{ rotate: `${reveal.get() * 180}deg` }] }));
  const areaStyle = useAnimatedStyle(() => ({ height: reveal.get() * revealHeight, opacity: reveal.get() }));

  // Throughout this function and its callback `isExpanded` is the value from before the press, so
  // false means that the section is opening. A press during the animation turns it round from the
  // height reached.
  function toggle() {
    setIsExpanded(!isExpanded);
    reveal.set(
      withTiming(isExpanded ? 0 : 1, { duration: 300, easing: Easing.inOut(Easing.ease) }, (isFinished) => {
        'worklet';
        // The callback runs on the UI thread, so the handler has to be scheduled back to the React
        // Native one. `isFinished` is false when another press cut the opening short.
        if (isFinished && !isExpanded && onPhotoExpanded) scheduleOnRN(onPhotoExpanded);
      }),
    );
  }

  const toggleButton = (
    <DimmingButton aria-expanded={isExpanded} hitSlop={12} style={styles.toggle} onPress={toggle}>
      <WalletText variant="caption" color="textBrandDefault">
        {t('viewPhoto')}
      </WalletText>
      <Animated.View style={caretStyle}>
        <CaretDown width={24} height={24} color={colors.textBrandDefault} />
      </Animated.View>
    </DimmingButton>
  );

  return (
    <View style={styles.section}>
      <CustomListTitle title={t('photo')} action={toggleButton} />
      {portraitUri ? (
        <Animated.View
          aria-hidden={!isExpanded}
          style={[styles.area, { pointerEvents: isExpanded ? 'auto' : 'none' }, areaStyle]}
        >
          <Image
            source={{ uri: portraitUri }}
            label={t('photo')}
            blurRadius={isHidden ? BLUR_RADIUS : undefined}
            style={[styles.portrait, size]}
          />
          <CustomDivider />
        </Animated.View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: GAP },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  area: { overflow: 'hidden' },
  portrait: { alignSelf: 'center', marginVertical: GAP, borderRadius: 12 },
});
