/*
 * Runs one piece of asynchronous work at a time for a page and exposes its progress as React
 * state. The page passes its work to `attempt`, which hands it an abort signal; that work can ask
 * `mayReplace` and then call `store` with the same signal. `giveUp` and unmounting abort the
 * signal, after which late results no longer touch the state.
 */
import {
  type IssuingStep,
  issueAndStore,
  type PendingDocument,
  type TravelDocument,
} from '@tarvo/wallet-core';
import { useEffect, useRef, useState } from 'react';
import { Images } from '../assets/Images';
import { useNotice } from '../notices/NoticeHost';
import { useT } from '../texts/translate';

/**
 * Takes a document from reading to storage. `onFailure` gets every error, after which the user may try again. Whoever
 * leaves before it is being written stores nothing.
 */
export function useIssuing(onFailure: (error: unknown) => void) {
  const t = useT();
  const showNotice = useNotice();
  const [isBusy, setIsBusy] = useState(false);
  const [step, setStep] = useState<IssuingStep>();
  // Stays set after `end`, so the page can still read the document once the attempt is over.
  const [stored, setStored] = useState<TravelDocument>();
  // A ref, because the unmount cleanup must see the latest controller and not the one of the first
  // render.
  const underWay = useRef<AbortController>(undefined);

  function end() {
    underWay.current = undefined;
    setIsBusy(false);
    setStep(undefined);
  }

  // Both handlers check this attempt's own signal. If the user gives up and starts again, the
  // first work may settle later; its signal is aborted, so it neither reports an error nor lets
  // `end` clear the second attempt's controller and busy flag.
  function attempt(work: (signal: AbortSignal) => Promise<void>) {
    const controller = new AbortController();
    const { signal } = controller;
    underWay.current = controller;
    setIsBusy(true);
    void work(signal)
      .catch((error: unknown) => !signal.aborted && onFailure(error))
      .finally(() => !signal.aborted && end());
  }

  function giveUp() {
    // Calls `end` itself, since the aborted attempt skips it when it settles.
    underWay.current?.abort();
    end();
  }
  useEffect(() => () => underWay.current?.abort(), []);

  // Resolves to true without a notice when the document replaces nothing; otherwise the answer
  // comes from the notice. `store` does not call this, so the question has to come before it.
  const mayReplace = async ({ replaces }: PendingDocument) =>
    !replaces ||
    showNotice({
      picture: Images.Duplicate,
      title: t('addTravelDocument'),
      message: t('yourOldTravelDocumentWillBeReplaced'),
      confirm: 'continue',
      dismiss: 'cancel',
    });

  // Progress reports and the result are dropped once the signal is aborted. Errors pass through to
  // `attempt`, which handles them.
  async function store(pending: PendingDocument, signal: AbortSignal) {
    const document = await issueAndStore(pending, (next) => !signal.aborted && setStep(next), signal);
    if (!signal.aborted) setStored(document);
  }

  return { isBusy, step, stored, attempt, giveUp, mayReplace, store };
}
