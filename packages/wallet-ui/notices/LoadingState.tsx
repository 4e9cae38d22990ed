/*
 * Shows a spinner until there is an error, then its description with a button to try again. It
 * fits `useLoaded`, whose `reload` clears the error and so brings the spinner back.
 */
import { CustomButton, CustomButtonSize } from '../components/CustomButton';
import { CustomSpinner } from '../components/CustomSpinner';
import { Message } from '../components/Message';
import { PageBody } from '../components/WalletPage';
import { useT } from '../texts/translate';
import { describeFailure } from './failures';

/** Stands in for a page's content while that is loading, or has failed to. */
export function LoadingState({ error, onRetry }: { error: unknown; onRetry(): void }) {
  const t = useT();
  // The error is tested for being truthy, so `undefined` means that loading is still going on.
  return (
    <PageBody isCentred>
      {error ? (
        <>
          <Message {...describeFailure(error)} />
          <CustomButton size={CustomButtonSize.SMALL} isFullWidth={false} onPressed={onRetry}>
            {t('retry')}
          </CustomButton>
        </>
      ) : (
        <CustomSpinner />
      )}
    </PageBody>
  );
}
