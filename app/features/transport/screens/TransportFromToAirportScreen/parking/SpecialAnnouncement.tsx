/*
 * Shows the parking announcement as a short underlined teaser and opens the full message in a
 * modal when pressed. The same HTML serves both: reduced to plain text here, passed on unchanged
 * to the modal.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { plainTextOfHtml } from '@tarvo/core/text/plainTextOfHtml';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { Announcement } from '@tarvo/ui/molecules/Announcement';
import { TitledSection } from '@tarvo/ui/molecules/TitledSection';
import { AnnouncementModalContent } from '@tarvo/ui/organisms/InboxMessageView/AnnouncementModalContent';
import { useModal } from '@tarvo/ui/providers/modal/modalContext';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { StyleSheet } from 'react-native';

/**
 * The caller renders this only for a message that is not empty. The timestamp is not shown in the
 * teaser, just passed to the modal.
 */
export function SpecialAnnouncement({ html, timestamp }: { html: string; timestamp: number }) {
  const { t } = useSprintfTranslation();
  const { openModal } = useModal();

  // The label given to openModal is the same translated header as the section title, so both name
  // the message alike.
  function showInFull() {
    logUserAction('Pressed announcement message', 'Parking');
    const testID = TEST_IDS.parkingPage.specialAnnouncement.SCROLL_VIEW;
    openModal(<AnnouncementModalContent message={html} timestamp={timestamp} testID={testID} />, {
      label: t('car_park_availability_announcement_header'),
    });
  }

  // Two lines is the limit of the teaser, and the tags are removed first because Typography would
  // show them literally.
  return (
    <TitledSection title={t('car_park_availability_announcement_header')}>
      <Announcement visible isVerticalLineVisible={false}>
        <Touchable testID={TEST_IDS.toFromAirportPage.parkingTab.SPECIAL_ANNOUNCEMENT} onPress={showInFull}>
          <Typography variant="small3" numberOfLines={2} style={styles.text}>
            {plainTextOfHtml(html)}
          </Typography>
        </Touchable>
      </Announcement>
    </TitledSection>
  );
}

const styles = StyleSheet.create({ text: { textDecorationLine: 'underline' } });
