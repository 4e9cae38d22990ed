interface LuggoProOnboardingStepViewProps {
  title: TranslationKey;
  imageName: ImageKey;
  /** A key that only the over-the-air texts may have. */
  descriptionTitle: string;
  descriptionBody: TranslationKey;
}

export function LuggoProOnboardingStepView({ title, imageName, descriptionTitle, descriptionBody }: LuggoProOnboardingStepViewProps) {
  const { t, tFromData } = useSprintfTranslation();
  const subheader = tFromData(descriptionTitle);
  return (
    <View style={styles.column}>
      <Typography role="heading" variant="header3" style={styles.text}>{t(title)}</Typography>
      <Picture name={imageName} width={240} height={180} />
      {subheader !== '' && <Typography style={styles.text}>{subheader}</Typography>}
      <Typography style={styles.text}>{t(descriptionBody)}</Typography>
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', padding: SPACINGS.c24, gap: SPACINGS.c20 }, text: { textAlign: 'center' } });
