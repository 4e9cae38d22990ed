/*
 * Draws the bar with back and forward on the left and home in the middle. The two step buttons
 * come from one list, and a press on any of the three passes through logged before it reaches the
 * caller's action. The bar holds no navigation state: the caller tells it which steps are
 * possible.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../atoms/Picture';
import { Touchable } from '../../atoms/Touchable';
import { TEST_IDS } from '../../testIds';
import { COLORS } from '../../tokens/colors';

interface BrowserToolBarProps {
  /**
   * When false, the button is both disabled and dimmed to half opacity.
   */
  canGoBack: boolean;
  canGoForward: boolean;
  onBack: () => void;
  onForward: () => void;
  onHome: () => void;
}

/**
 * Builds a handler and runs nothing yet, since it is called while rendering. The entry is written
 * before the action, so it exists even if the action throws or closes the browser.
 */
const logged = (button: string, action: () => void) => () => {
  logUserAction(`Pressed ${button} button`, 'InAppBrowserModal');
  action();
};

export function BrowserToolBar({ canGoBack, canGoForward, onBack, onForward, onHome }: BrowserToolBarProps) {
  const { t } = useSprintfTranslation();
  // The label also serves as the React key, so the two translations must differ.
  const steps = [
    {
      Icon: ChevronLeft,
      label: t('webview_back_label'),
      isEnabled: canGoBack,
      onPress: logged('back', onBack),
    },
    {
      Icon: ChevronRight,
      label: t('webview_forward_label'),
      isEnabled: canGoForward,
      onPress: logged('forward', onForward),
    },
  ];

  return (
    <View style={styles.bar}>
      <View style={styles.side}>
        {steps.map(({ Icon, label, isEnabled, onPress }) => (
          <Touchable
            key={label}
            aria-label={label}
            disabled={!isEnabled}
            onPress={onPress}
            style={[styles.step, !isEnabled && styles.disabled]}
          >
            <Icon size={22} color={COLORS.darkBlue} />
          </Touchable>
        ))}
      </View>
      <Touchable
        aria-label={t('webview_home_label')}
        testID={TEST_IDS.global.modalHomeIcon}
        onPress={logged('close/home', onHome)}
      >
        <Picture name="icHome/icHome" size={40} tint={COLORS.darkBlue} />
      </Touchable>
      <View style={styles.side} />
    </View>
  );
}

/**
 * The empty right side flexes like the left one, which keeps home centred. Stretching the sides
 * gives the step buttons the bar's full height to press.
 */
const styles = StyleSheet.create({
  bar: { height: 45, flexDirection: 'row', alignItems: 'center', backgroundColor: COLORS.white },
  side: { flex: 1, flexDirection: 'row', alignSelf: 'stretch' },
  step: { paddingLeft: 15, paddingRight: 7, justifyContent: 'center' },
  disabled: { opacity: 0.5 },
});
