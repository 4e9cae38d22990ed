/*
 * Draws the page that shows the maintenance notice: a card with a background picture, the
 * description in the middle and a button below it. The texts come from the caller, and the button
 * opens the given address outside the app. The layout keeps the button in view however long the
 * description is, as the text scrolls between two areas of equal height.
 */
import type { AppMaintenance } from '@tarvo/api/records';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { openExternalBrowser } from '@tarvo/core/links/openLinks';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { GRADIENTS } from '@tarvo/ui/tokens/gradients';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';

type Props = Pick<AppMaintenance, 'maintenanceDescription' | 'maintenanceUrl'>;

export function AppMaintenanceScreenView({ maintenanceDescription, maintenanceUrl }: Props) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();

  // The tap is logged first, whether or not there is an address. Without one nothing is opened.
  function openLink() {
    logTap('mainAppMaintenanceInfoTap');
    if (maintenanceUrl) void openExternalBrowser(maintenanceUrl);
  }

  return (
    <LinearGradient colors={GRADIENTS.defaultBackgroundGradient} style={styles.page}>
      <View style={styles.card}>
        <View style={styles.poster}>
          <Picture
            name="maintenanceBackground/maintenanceBackground"
            resizeMode="cover"
            style={StyleSheet.absoluteFill}
          />
          {/* As high as what is below the text, so that a short text is centred. */}
          <View style={styles.besideText} />
          <ScrollView style={styles.text}>
            <Typography style={styles.description}>{maintenanceDescription}</Typography>
          </ScrollView>
          <View style={styles.besideText}>
            <Touchable style={styles.button} onPress={openLink}>
              <Typography variant="button3">{t('generic_tap_here')}</Typography>
            </Touchable>
          </View>
        </View>
      </View>
    </LinearGradient>
  );
}

/**
 * The text takes its own height and may shrink, while the two areas beside it share the rest but
 * keep at least 90 each. A poster 315 wide is 440 high, which leaves the text at most 260 before
 * it scrolls. Without flexShrink a long text would push the button out of the poster, whose
 * overflow is hidden to clip the picture to the round corners. The shadow has no blur and so looks
 * like a solid edge under the button.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', paddingHorizontal: SPACINGS.c20 },
  card: { padding: SPACINGS.c10, borderRadius: 5, backgroundColor: COLORS.white },
  poster: { aspectRatio: 63 / 88, borderRadius: 5, overflow: 'hidden' },
  text: { flexGrow: 0, flexShrink: 1 },
  description: { paddingHorizontal: SPACINGS.c20, textAlign: 'center' },
  besideText: { flex: 1, minHeight: 90, alignItems: 'center' },
  button: {
    marginTop: SPACINGS.c20,
    paddingHorizontal: SPACINGS.c40,
    paddingVertical: SPACINGS.c10,
    borderRadius: 8,
    backgroundColor: COLORS.blue,
    boxShadow: `0 5px 0 ${COLORS.darkBlue}`,
  },
});
