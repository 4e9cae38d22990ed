/*
 * Shows the cross-border tab of the transport screen: a photo with a translated description, then
 * the choices from MAINLAND_CHOICES, handed to ChoicesSection with this component's name as their
 * source.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TitledSection } from '@tarvo/ui/molecules/TitledSection';
import { StyleSheet } from 'react-native';
import { TabPage } from '../../components/TabPage';
import { ChoicesSection } from './ChoicesSection';
import { MAINLAND_CHOICES } from './transportChoices';

/**
 * The title is broken after its first ampersand, so "A & B" becomes "A &" above "B". A translation
 * without " & " passes through unchanged.
 */
export function MainlandAndMacauTransport() {
  const { t } = useSprintfTranslation();
  return (
    <TabPage title={t('cross_border_transport_title').replace(' & ', ' &\n')}>
      <TitledSection>
        <Picture name="marivoFerryPhoto/marivoFerryPhoto" resizeMode="cover" style={styles.photo} />
        <Typography variant="small3">{t('cross_border_transport_description')}</Typography>
      </TitledSection>
      <ChoicesSection choices={MAINLAND_CHOICES} source="MainlandAndMacauTransport" />
    </TabPage>
  );
}

const styles = StyleSheet.create({
  photo: { width: '100%', height: 100, borderRadius: 8, overflow: 'hidden' },
});
