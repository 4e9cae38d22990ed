import { LoyaltyModule } from '@tarvo/platform/loyalty';
import { LOYALTY_SDK_ERROR, type LoyaltyId } from '@tarvo/platform/loyalty/types';
import { getUserCredentialsStore } from '../../auth/credentials';
import { askLoyaltyService } from './askLoyaltyService';

const RETRIES = 3;
const RETRY_DELAY_MS = 3_000;

const CouponBurnStatus = { Invalid: 'Invalid', New: 'New', Confirm: 'Confirm' } as const;

interface BurnRequest {
  status?: string;
  transactionId: LoyaltyId;
}

export interface CheckoutListeners {
  /** The till has scanned the code. */
  onScanned(): void;
  onError(): void;
  /** Nothing more happens until the next `poll`. */
  onTimeOut(): void;
  /** The only one that may still follow `close`: by then the coupons are spent all the same. */
  onBurnt(isOpen: boolean): void;
}

/** Waits for a till to ask for these pieces, and hands them over. One call is under way at a time. */
export function createCouponCheckout(assetIds: LoyaltyId[], listeners: CheckoutListeners) {
  const closing = new AbortController();
  const isOpen = () => !closing.signal.aborted;
  let recoveries = 0;
  let hasAccepted = false;
  let retryTimer: ReturnType<typeof setTimeout> | undefined;

  function handleErrors() {
    listeners.onError();
    if (isOpen()) void poll();
  }

  function attemptRecover(error: unknown, retry: () => void) {
    // Whether the accepted coupons are spent matters to the member's list after closing too.
    if (!isOpen() && !hasAccepted) return;
    if (!(error instanceof Error && error.message === LOYALTY_SDK_ERROR)) return handleErrors();
    if (recoveries < RETRIES) {
      recoveries += 1;
      retryTimer = setTimeout(retry, RETRY_DELAY_MS);
    } else {
      recoveries = 0;
      listeners.onTimeOut();
    }
  }

  async function acceptBurn(transactionId: LoyaltyId) {
    const accessToken = (await getUserCredentialsStore())?.accessToken ?? '';
    hasAccepted = true;
    LoyaltyModule.acceptCouponBurn(accessToken, transactionId).then(
      () => listeners.onBurnt(isOpen()),
      (error) => attemptRecover(error, () => acceptBurn(transactionId)),
    );
  }

  async function poll() {
    try {
      const { data } = await askLoyaltyService<BurnRequest>((accessToken = '') =>
        LoyaltyModule.getCouponBurnConfirmations(accessToken, assetIds, closing.signal),
      );
      if (!isOpen()) return;
      switch (data?.status) {
        case CouponBurnStatus.New:
          listeners.onScanned();
          return void acceptBurn(data.transactionId);
        case CouponBurnStatus.Confirm:
          // The answer to our own acceptance was lost on the way.
          return hasAccepted ? listeners.onBurnt(true) : handleErrors();
        case CouponBurnStatus.Invalid:
          return handleErrors();
      }
    } catch (error) {
      attemptRecover(error, poll);
    }
  }

  function close() {
    closing.abort();
    if (!hasAccepted) clearTimeout(retryTimer);
  }

  return { poll, close };
}
