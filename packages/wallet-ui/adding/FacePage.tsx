/*
 * Draws one page in two states, chosen by `step`. While `step` is undefined, it shows the face
 * scan announcement with the buttons in the footer. Once `step` is set, a spinner with that step's
 * texts takes its place and the footer is left out, so the buttons cannot be pressed again during
 * the issuing. The page keeps no state: its caller passes `step` and `isBusy`.
 */
import type { IssuingStep } from '@tarvo/wallet-core';
import type { PropsWithChildren } from 'react';
import { Icons } from '../assets/Assets';
import { CustomButton } from '../components/CustomButton';
import { CustomSpinner } from '../components/CustomSpinner';
import { Message } from '../components/Message';
import { PageBody, type PageExit, WalletPage } from '../components/WalletPage';
import { type TextKey, useT } from '../texts/translate';

/**
 * Holds text keys, not texts, so that `t` looks them up at each render. The Record type makes the
 * compiler demand an entry for a new `IssuingStep`.
 */
const STEP_TEXTS: Record<IssuingStep, { title: TextKey; message: TextKey }> = {
  issuing: { title: 'issuingTravelDocument', message: 'pleaseWaitIssuing' },
  securing: { title: 'securingDocumentData', message: 'pleaseWaitSecuring' },
  storing: { title: 'storingTravelDocument', message: 'pleaseWaitStoring' },
};

interface FacePageProps {
  title: string;
  exit: PageExit;
  isBusy: boolean;
  step: IssuingStep | undefined;
  onContinue(): void;
}

/** Announces the live photo, and then shows the issuing's progress. Children are further buttons. */
export function FacePage({
  title,
  exit,
  isBusy,
  step,
  onContinue,
  children,
}: PropsWithChildren<FacePageProps>) {
  const t = useT();

  // `isBusy` reaches the continue button alone; the caller has to disable the buttons it passes as
  // children.
  const buttons = (
    <>
      <CustomButton isBusy={isBusy} onPressed={onContinue}>
        {t('continue')}
      </CustomButton>
      {children}
    </>
  );

  return (
    <WalletPage title={title} exit={exit} footer={step ? undefined : buttons}>
      <PageBody isCentred>
        {step ? (
          <Message title={t(STEP_TEXTS[step].title)} message={t(STEP_TEXTS[step].message)}>
            <CustomSpinner />
          </Message>
        ) : (
          <Message picture={Icons.Ic.FaceId} title={t('faceVerification')} message={t('needFaceScan')} />
        )}
      </PageBody>
    </WalletPage>
  );
}
