/*
 * Leads the user through adding a travel document and picks the page from two values: pending, set
 * here after an accepted scan, and stored, which comes from useIssuing. With neither, the scan
 * page shows; with pending alone, the face page; with both, the finished card. Scanning and
 * storing both run through attempt.
 */
import { errorCodeOf, type PendingDocument, scanPassport } from '@tarvo/wallet-core';
import { useState } from 'react';
import { getCredentialDisplay } from '../cards/credentialDisplay';
import { CustomButton } from '../components/CustomButton';
import { type PageExit, WalletPage } from '../components/WalletPage';
import { Description } from '../components/WalletText';
import { useFailureNotice } from '../notices/failures';
import { StoreTravelDocumentsNonAirline } from '../stored/StoreTravelDocumentsNonAirline';
import { useLocale } from '../texts/locale';
import { useT } from '../texts/translate';
import { FacePage } from './FacePage';
import { ScanPage } from './ScanPage';
import { useIssuing } from './useIssuing';

interface AddDocumentProps {
  exit: PageExit;
  onAdded(): void;
  /** Given during an airline's check-in, which the user may go on with without the wallet. */
  onContinueCheckIn?(): void;
  onError?(error: unknown): void;
}

/** Scan, live photo, confirmation. */
export function AddDocument({ exit, onAdded, onContinueCheckIn, onError }: AddDocumentProps) {
  const t = useT();
  const { locale } = useLocale();
  const showFailure = useFailureNotice(onError);
  const [pending, setPending] = useState<PendingDocument>();
  const { isBusy, step, stored, attempt, giveUp, mayReplace, store } = useIssuing((error) => {
    // Choosing to go on with check-in arrives as an error code but is no failure, so it goes to
    // the caller and no notice is shown.
    if (errorCodeOf(error) === 'continueCheckIn') onContinueCheckIn?.();
    else void showFailure(error);
  });

  async function scan() {
    // The presence of the callback is what tells the scanner that a check-in is under way.
    const scanned = await scanPassport({ locale, isCheckingIn: onContinueCheckIn !== undefined });
    // If the replacement is not agreed to, pending stays empty and the scan page remains.
    if (await mayReplace(scanned)) setPending(scanned);
  }

  if (!pending)
    return <ScanPage exit={exit} isBusy={isBusy} onScan={() => attempt(scan)} onLater={onContinueCheckIn} />;

  if (!stored) {
    // Going back gives up the issuing and drops the scan, which brings the scan page up again.
    const onBack = () => {
      giveUp();
      setPending(undefined);
    };
    return (
      <FacePage
        title={t('addTravelDocument')}
        exit={{ onBack }}
        isBusy={isBusy}
        step={step}
        onContinue={() => attempt((signal) => store(pending, signal))}
      />
    );
  }

  const footer = (
    <>
      {pending.replaces && <Description>{t('yourOldTravelDocumentWasReplaced')}</Description>}
      <CustomButton onPressed={onAdded}>{t('continue')}</CustomButton>
    </>
  );
  // The document is stored by now, so going back ends in onAdded, just as the button does.
  return (
    <WalletPage title={t('addTravelDocument')} exit={{ onBack: onAdded }} footer={footer}>
      <StoreTravelDocumentsNonAirline displayData={getCredentialDisplay(stored, locale)} />
    </WalletPage>
  );
}
