import {
  type IssuingStep,
  issueAndStore,
  type PendingDocument,
  type TravelDocument,
} from '@tarvo/wallet-core';
import { useState } from 'react';
import { Images } from '../assets/Images';
import { useNotice } from '../notices/NoticeHost';
import { useT } from '../texts/translate';

/** Takes a document from reading to storage. `onFailure` gets every error, after which the user may try again. */
export function useIssuing(onFailure: (error: unknown) => void) {
  const t = useT();
  const showNotice = useNotice();
  const [isBusy, setIsBusy] = useState(false);
  const [step, setStep] = useState<IssuingStep>();
  const [stored, setStored] = useState<TravelDocument>();

  function attempt(work: () => Promise<void>) {
    setIsBusy(true);
    void work()
      .catch(onFailure)
      .finally(() => {
        setIsBusy(false);
        setStep(undefined);
      });
  }

  const mayReplace = async ({ replaces }: PendingDocument) =>
    !replaces ||
    showNotice({
      picture: Images.Duplicate,
      title: t('addTravelDocument'),
      message: t('yourOldTravelDocumentWillBeReplaced'),
      confirm: 'continue',
      dismiss: 'cancel',
    });

  const store = async (pending: PendingDocument) => setStored(await issueAndStore(pending, setStep));

  return { isBusy, step, stored, attempt, mayReplace, store };
}
