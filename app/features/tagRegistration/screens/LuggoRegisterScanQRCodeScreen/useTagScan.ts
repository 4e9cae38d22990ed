/*
 * Turns a scanned value into a tag lookup and then into one decision: mark a lost tag as found, go
 * on to naming, or say why not. A scan sets the tag id, the id drives the query, and the settled
 * answer triggers decide. All resets go through accept, which renews the id, the message and the
 * decided flag together.
 */
import { isRegistered } from '@tarvo/core/domains/tags/tagModel';
import { useLuggoUpdateTagMutation } from '@tarvo/core/domains/tags/tagMutations';
import { useLuggoGetTagByTagIdQuery } from '@tarvo/core/domains/tags/tagQueries';
import { refusalOf } from '@tarvo/core/http/failure';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { useGenericErrorAlert } from '@tarvo/ui/hooks/useGenericErrorAlert';
import type { ScannedCode } from '@tarvo/ui/organisms/ScannerView/ScannerView';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

/**
 * A 403 or 404 has its own message; another code, such as 409, falls back to the general one in
 * decide.
 */
const REFUSALS: Record<number, TranslationKey> = {
  403: 'luggo_register_scanning_error_taken',
  404: 'luggo_register_scanning_error_not_found',
};

/** Looks a scanned code up and acts on it, once for each scan. */
export function useTagScan() {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const { showSnackbar } = useSnackbar();
  const [tagId, setTagId] = useState('');
  const [message, setMessage] = useState<TranslationKey>();
  const [payload, lookup] = useLuggoGetTagByTagIdQuery(tagId);
  const [, update] = useLuggoUpdateTagMutation(tagId);
  // If the same tag is fetched again, its answered id is withdrawn and comes back, which runs the
  // effect once more. This flag stops a second decision.
  const isDecided = useRef(false);

  function accept(value: string) {
    isDecided.current = false;
    setTagId(value);
    setMessage(undefined);
  }
  // Coming back from the naming screen clears the old id, so the same tag can be scanned again.
  useOnFocusChange({ onFocus: () => accept('') });
  // Only then may the code that is still before the camera be looked up again.
  const [showErrorAlert] = useGenericErrorAlert({
    buttons: [{ text: t('generic_ok'), onPress: () => accept('') }],
  });

  function onFound() {
    showSnackbar({ type: 'info', message: t('luggo_list_luggo_found') });
    navigation.replace('LuggoCoordinatorScreen');
  }

  const decide = useEffectEvent(() => {
    if (isDecided.current) return;
    isDecided.current = true;
    // After an error the payload is left aside, so data from an earlier answer cannot be acted on.
    const tag = lookup.isError ? undefined : payload?.tag;
    const code = refusalOf(lookup.error)?.code;

    // Lost is tested first, so a lost tag is marked as found even if it is registered.
    if (tag?.lost) void update.mutateAsync({ lost: false }).then(onFound, showErrorAlert);
    else if (tag && isRegistered(tag)) setMessage('luggo_register_scanning_error_duplicate');
    else if (tag) navigation.navigate('LuggoRegisterNamingScreen', { id: tag.id });
    else if (code) setMessage(REFUSALS[code] ?? 'generic_error_occurred_try_again');
    else showErrorAlert();
  });

  // A cached answer may be from before the tag changed hands, so the fresh one is awaited.
  const answeredId = lookup.isFetched && !lookup.isFetching ? tagId : '';
  useEffect(() => {
    if (answeredId) decide();
  }, [answeredId]);

  function onScan([first]: ScannedCode[]) {
    // The camera may report the same code over and over, so a repeated value is dropped. A new one
    // has to wait while a found tag is being updated.
    if (first && first.value !== tagId && !update.isPending) accept(first.value);
  }

  return { message, onScan };
}
