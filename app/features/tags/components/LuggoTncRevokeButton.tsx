/*
 * Offers the revocation of the tag terms and guards it. A press leads to a confirmation dialog,
 * or, while a tag is still linked to a flight, to a sheet that sends the user to the tag centre to
 * unlink first. The work itself is done by useRevokeTagTerms, which also supplies the tags and the
 * busy state. Once the list comes back empty after a revocation, the button disappears.
 */
import { useAuth } from '@tarvo/core/auth/authContext';
import { isTagLinked } from '@tarvo/core/domains/tags/linkStatus';
import { restartAtTagCentre } from '@tarvo/core/domains/tags/restartAtTagCentre';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { useAlerts } from '@tarvo/core/navigation/useAlerts';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { useCustomBottomSheetModal } from '@tarvo/ui/hooks/useCustomBottomSheetModal';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { useRevokeTagTerms } from '../hooks/useRevokeTagTerms';

const logPress = (message: string) => logUserAction(message, 'LuggoTncRevokeButton');

/** Withdraws the consent to the tag terms, which takes all tags off the account. */
export function LuggoTncRevokeButton() {
  const { t } = useSprintfTranslation();
  const alerts = useAlerts();
  const navigation = useTypedNavigation();
  const { userProfile } = useAuth();
  const { tags, isBusy, revoke } = useRevokeTagTerms();
  const [isSheetVisible, showSheet, hideSheet] = useCustomBottomSheetModal();

  // This return has to stay below the hooks, which React needs to run in the same order at each
  // render. An empty list also covers the time before the tags are first loaded.
  if (!userProfile?.luggoEmail || tags.length === 0) return null;

  // The promise is not awaited because revoke tells the user the outcome itself, through a
  // snackbar.
  function confirmRevocation() {
    logPress('Pressed "Continue" button in revoke confirmation alert');
    void revoke();
  }

  // One linked tag blocks the revocation of all. A tag whose link failed does not count as linked,
  // so it does not stand in the way.
  function askToRevoke() {
    logPress('Pressed "Revoke" button');
    if (tags.some(isTagLinked)) return showSheet();
    alerts.show({
      title: t('luggo_termsandconditions_revoke_popup_title'),
      message: t('luggo_termsandconditions_revoke_popup_body'),
      buttons: [
        { text: t('generic_cancel'), style: 'cancel' },
        { text: t('generic_continue'), style: 'default', onPress: confirmRevocation },
      ],
    });
  }

  function goToTagCentre() {
    logPress('Pressed "Go to Luggo Center" button in unable to revoke bottom sheet');
    restartAtTagCentre(navigation);
  }

  // The sheet stays mounted next to the button and is steered by isSheetVisible. Both of its
  // buttons close it through dismissOnPress, so their handlers need not call hideSheet.
  return (
    <>
      <PillButton variant="primaryRed" isCompact={false} isLoading={isBusy} onPress={askToRevoke}>
        {t('luggo_termsandconditions_button_revoke')}
      </PillButton>
      <CustomBottomSheetModal
        visible={isSheetVisible}
        onDismiss={hideSheet}
        title={t('luggo_termsandconditions_unlink_flights_for_tags_alert_title')}
        message={t('luggo_termsandconditions_unlink_flights_for_tags_alert_message')}
        buttons={[
          {
            children: t('luggo_termsandconditions_alert_go_to_tagcenter_button_title'),
            dismissOnPress: true,
            onPress: goToTagCentre,
          },
          {
            children: t('generic_cancel'),
            variant: 'secondaryWhite',
            dismissOnPress: true,
            onPress: () => logPress('Pressed "Cancel" button in unable to revoke bottom sheet'),
          },
        ]}
      />
    </>
  );
}
