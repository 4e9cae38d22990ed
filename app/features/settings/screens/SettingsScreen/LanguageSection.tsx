/*
 * Shows the current language as a button that opens an animated picker over the content below. The
 * parent owns the open state, and this section asks for changes through onOpenChange. On iOS a
 * wheel passes its choices on without closing the picker itself; elsewhere a drop-down closes with
 * the choice. A flag that outlasts isOpen by the length of the animation keeps the section in
 * front until the card has faded out.
 */
import { isIOS } from '@tarvo/core/device/platform';
import { LANGUAGES, type LanguageCode } from '@tarvo/core/language/languages';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Divider } from '@tarvo/ui/atoms/Divider';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useLingeringFlag } from '@tarvo/ui/hooks/useLingeringFlag';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { shadow } from '@tarvo/ui/tokens/shadow';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { StyleSheet } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { LanguageDropDown, LanguageWheel } from './languagePickers';
import { logAction } from './logAction';
import { Section } from './Section';
import { useLanguageChoice } from './useLanguageChoice';

/**
 * Shared by both animations and the lingering flag. If the flag ended sooner, the section would
 * lose its zIndex while the card was still fading.
 */
const MOTION_MS = 300;
/**
 * The card starts 20 above its final place and slides down while it fades in.
 */
const OPENING = FadeInUp.duration(MOTION_MS).withInitialValues({ transform: [{ translateY: -20 }] });
const CLOSING = FadeOutUp.duration(MOTION_MS);

interface LanguageSectionProps {
  isOpen: boolean;
  onOpenChange(isOpen: boolean): void;
}

export function LanguageSection({ isOpen, onOpenChange }: LanguageSectionProps) {
  const { t } = useSprintfTranslation();
  // The callback gives useLanguageChoice its own way to close the picker, apart from the handlers
  // here.
  const [selected, choose] = useLanguageChoice(() => onOpenChange(false));
  const hasPicker = useLingeringFlag(isOpen, MOTION_MS);
  const Chevron = isOpen ? ChevronUp : ChevronDown;

  function toggle() {
    // Runs before the change is requested, so an isOpen of true means that this press closes the
    // picker.
    logAction(isOpen ? 'Closed language picker' : 'Opened language picker');
    onOpenChange(!isOpen);
  }

  // For the drop-down, where a single press is the whole choice. The wheel gets choose directly
  // and stays open while it is turned.
  function chooseAndClose(code: LanguageCode) {
    choose(code);
    onOpenChange(false);
  }

  return (
    <Section title={t('settings_language_header')} style={hasPicker && styles.inFront}>
      <Touchable
        aria-expanded={isOpen}
        style={styles.button}
        testID={TEST_IDS.settingsPage.LANGUAGE_BUTTON}
        onPress={toggle}
      >
        <Typography>
          {LANGUAGES.find(({ code }) => code === selected)?.label ?? t('language_settings_select_language')}
        </Typography>
        <Chevron color={COLORS.darkBlue} size={22} />
      </Touchable>
      <Divider color={COLORS.separatorGray} />
      {isOpen && (
        <Animated.View entering={OPENING} exiting={CLOSING} style={styles.card}>
          {isIOS() ? (
            <LanguageWheel selected={selected} onChoose={choose} />
          ) : (
            <LanguageDropDown selected={selected} onChoose={chooseAndClose} />
          )}
        </Animated.View>
      )}
    </Section>
  );
}

/**
 * The card is positioned absolutely with its top at 100% of the section's height, so it hangs from
 * the lower edge and does not push the following sections down.
 */
const styles = StyleSheet.create({
  // Above the layer that closes the picker. Without one, the tip of the next section lies over this one.
  inFront: { zIndex: 2 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: SPACINGS.c12,
  },
  card: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: COLORS.white,
    boxShadow: shadow({ offset: [4, 0], opacity: 0.2, radius: 12 }),
  },
});
