/*
 * Draws one onboarding step as a centred column: heading, picture, optional subheader and body.
 * The heading and body are looked up through t, whereas the subheader goes through tFromData and
 * is drawn only when that lookup yields a non-empty string.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

interface LuggoProOnboardingStepViewProps {
  title: TranslationKey;
  imageName: ImageKey;
  /** A key that only the over-the-air texts may have. */
  descriptionTitle: string;
  descriptionBody: TranslationKey;
}

export function LuggoProOnboardingStepView({
  title,
  imageName,
  descriptionTitle,
  descriptionBody,
}: LuggoProOnboardingStepViewProps) {
  const { t, tFromData } = useSprintfTranslation();
  // Looked up once, so that the same string both decides whether the line is drawn and fills it.
  // Leaving the element out altogether also keeps the column from adding a gap around an empty
  // line.
  const subheader = tFromData(descriptionTitle);
  return (
    <View style={styles.column}>
      <Typography role="heading" variant="header3" style={styles.text}>
        {t(title)}
      </Typography>
      <Picture name={imageName} width={240} height={180} />
      {subheader !== '' && <Typography style={styles.text}>{subheader}</Typography>}
      <Typography style={styles.text}>{t(descriptionBody)}</Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', padding: SPACINGS.c24, gap: SPACINGS.c20 },
  text: { textAlign: 'center' },
});
