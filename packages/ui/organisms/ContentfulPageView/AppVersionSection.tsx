/*
 * Shows the app's version and the start of the device's id beside the section's title. Both go in
 * as the subtitle of BaseSection, which draws it only next to a title, so a section without a
 * title shows neither.
 */
import type { ContentfulPageSection } from '@tarvo/api/records';
import { getDeviceAppVersion } from '@tarvo/core/device/deviceInfo';
import { useDeviceUniqueID } from '@tarvo/core/device/useDeviceUniqueID';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { StyleSheet } from 'react-native';
import { Typography } from '../../atoms/Typography';
import { SPACINGS } from '../../tokens/spacings';
import { BaseSection } from './BaseSection';

export function AppVersionSection({ title }: ContentfulPageSection) {
  const { t } = useSprintfTranslation();
  const deviceId = useDeviceUniqueID();
  const [version] = getDeviceAppVersion();

  // Six characters of the id are shown: 'a1b2c3d4e5' would appear as (a1b2c3), after the
  // translated version text.
  return (
    <BaseSection
      title={title}
      style={styles.section}
      subtitle={
        <Typography variant="body4" numberOfLines={1} style={styles.version}>
          {`${t('about_tarvo_app_version', version)} (${deviceId.slice(0, 6)})`}
        </Typography>
      }
    />
  );
}

const styles = StyleSheet.create({
  section: { marginTop: SPACINGS.c20, marginBottom: SPACINGS.c40 },
  version: { lineHeight: 17.9 },
});
