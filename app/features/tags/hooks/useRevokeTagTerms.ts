/*
 * Unregisters all tags of the user and then forgets the accepted terms, reporting either outcome
 * in a snackbar. It also hands out the loaded tags and a busy flag that covers both loading and
 * revoking, so the caller can block a second press.
 */
import type { LuggoTag } from '@tarvo/api/records';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { TNC_IDS } from '@tarvo/core/domains/content/ids/terms';
import { useMetaContentfulTncQuery } from '@tarvo/core/domains/content/queries/terms';
import { deleteAcceptedTncDate } from '@tarvo/core/domains/content/terms/acceptedTncDates';
import { readOwnTags } from '@tarvo/core/domains/tags/ownTags';
import { letGoOfTag } from '@tarvo/core/domains/tags/pro/connections';
import { useLuggoUnregisterTagMutation } from '@tarvo/core/domains/tags/tagMutations';
import { useLuggoGetTagsQuery } from '@tarvo/core/domains/tags/useLuggoGetTagsQuery';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { useState } from 'react';

/**
 * Gives an empty string until the terms are loaded, so the tap parameters are strings in any case.
 */
const useTermsVersion = (id: string) => useMetaContentfulTncQuery(id)[0]?.activeSince ?? '';

export function useRevokeTagTerms() {
  const { t } = useSprintfTranslation();
  const { showSnackbar } = useSnackbar();
  const [payload, tagsQuery] = useLuggoGetTagsQuery();
  const [, unregistration] = useLuggoUnregisterTagMutation();
  const [isUnregistering, setIsUnregistering] = useState(false);
  const logTap = useLogTap({
    versionLuggo: useTermsVersion(TNC_IDS.LUGGO_TERMS_AND_CONDITIONS),
    versionPics: useTermsVersion(TNC_IDS.LUGGO_PICS),
    versionUseOf: useTermsVersion(TNC_IDS.LUGGO_USAGE),
  });
  const tags = payload?.tags ?? [];

  // The order matters: when the server refuses, mutateAsync throws and the tag is not let go of.
  async function unregister(tag: LuggoTag) {
    await unregistration.mutateAsync(tag.id);
    letGoOfTag(tag);
  }

  // The requests run at once, and the first failure skips to the catch, though others may still
  // succeed. With seven tags and one refusal, six may be gone while the consent date remains, so
  // the user can try again. The list is refetched before the flag is cleared, which keeps the
  // button busy until the new tags are in.
  async function revoke() {
    logTap('termsAndConditionsLuggoOptOutTap');
    setIsUnregistering(true);
    try {
      // Those on the screen may have gone at an earlier try, of which nobody told.
      await Promise.all((await readOwnTags()).map(unregister));
      deleteAcceptedTncDate(TNC_IDS.LUGGO_TERMS_AND_CONDITIONS);
      showSnackbar({ message: t('luggo_termsandconditions_revoke_success') });
      await tagsQuery.refetch();
    } catch {
      showSnackbar({ message: t('luggo_termsandconditions_revoke_error'), type: 'error' });
    }
    setIsUnregistering(false);
  }

  return { tags, isBusy: tagsQuery.isFetching || isUnregistering, revoke };
}
