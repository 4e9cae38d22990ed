/*
 * Waits for the linked tag to load, then swaps itself for the health check screen if the tag is a
 * Luggo Pro. Otherwise it closes and shows an error in a snackbar.
 */
import type { LuggoTag } from '@tarvo/api/records';
import { isLuggoPro } from '@tarvo/core/domains/tags/tagModel';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { LinkedTagLoader } from '../../components/LinkedTagLoader';

/** Opens the health check from a link. */
export function LuggoProHealthCheckLazyScreen({ route }: ScreenProps<'LuggoProHealthCheckLazyModalScreen'>) {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  const { showSnackbar } = useSnackbar();

  function moveOn(tag?: LuggoTag) {
    // Replacing instead of pushing takes this loader off the stack, so going back from the health
    // check does not land on it again.
    if (tag && isLuggoPro(tag))
      return navigation.replace('LuggoProHealthCheckScreen', { targetedLuggo: tag });

    // The bar belongs to the screen in front, so this one must be gone first.
    navigation.goBack();
    // A tag that loaded but is not a Luggo Pro gets the contact-support text; no tag gets the
    // health check error.
    const message = t(tag ? 'luggo_pro_generic_error_contact_support' : 'luggo_pro_health_check_error_body');
    showSnackbar({ message, type: 'error' });
  }

  return <LinkedTagLoader id={route.params.id} onLoaded={moveOn} />;
}
