import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../tokens/colors';

/** How far a web page has loaded, from 0 to 1. Gone once it has. */
export function PageProgressBar({ progress }: { progress: number }) {
  const { t } = useSprintfTranslation();
  if (progress >= 1) return null;

  const percent = Math.round(progress * 100);
  return (
    <View
      role="progressbar"
      aria-label={t('webview_progress_label')}
      aria-valuenow={percent}
      style={styles.track}
    >
      <View style={[styles.filled, { width: `${percent}%` }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Laid over the page, which would otherwise jump at every load.
  track: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    height: 3,
    backgroundColor: COLORS.white,
  },
  filled: { flex: 1, backgroundColor: COLORS.darkBlue },
});
