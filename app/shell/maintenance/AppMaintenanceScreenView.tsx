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
import { StyleSheet, View } from 'react-native';

type Props = Pick<AppMaintenance, 'maintenanceDescription' | 'maintenanceUrl'>;

export function AppMaintenanceScreenView({ maintenanceDescription, maintenanceUrl }: Props) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();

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
          <Typography style={styles.description}>{maintenanceDescription}</Typography>
          {/* Has no height, so that the text alone is centred. */}
          <View style={styles.belowText}>
            <Touchable style={styles.button} onPress={openLink}>
              <Typography variant="button3">{t('generic_tap_here')}</Typography>
            </Touchable>
          </View>
        </View>
      </View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', paddingHorizontal: SPACINGS.c20 },
  card: { padding: SPACINGS.c10, borderRadius: 5, backgroundColor: COLORS.white },
  poster: { aspectRatio: 63 / 88, justifyContent: 'center', borderRadius: 5, overflow: 'hidden' },
  description: { paddingHorizontal: SPACINGS.c20, textAlign: 'center' },
  belowText: { alignItems: 'center' },
  button: {
    position: 'absolute',
    top: SPACINGS.c20,
    paddingHorizontal: SPACINGS.c40,
    paddingVertical: SPACINGS.c10,
    borderRadius: 8,
    backgroundColor: COLORS.blue,
    boxShadow: `0 5px 0 ${COLORS.darkBlue}`,
  },
});
