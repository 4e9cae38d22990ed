/*
 * Remembers when an account transfer was confirmed and tells whether it still counts as pending.
 */
import { persistedAtom } from '../../storage/persistedAtom';
import { ASYNC_STORAGE_KEYS } from '../../storage/storageKeys';

const LUGGO_TRANSFER_PENDING_STATUS_DURATION = 180_000;

/** When the last account transfer was confirmed; 0 for never. */
export const luggoAccountTransferTimestampAtom = persistedAtom(
  ASYNC_STORAGE_KEYS.LUGGO_ACCOUNT_TRANSFER_TIMESTAMP,
  0,
);

/**
 * Pending lasts three minutes, the last instant excluded. The initial 0 lies far in the past and
 * so is not pending.
 */
export const isTransferPending = (confirmedAt: number) =>
  Date.now() < confirmedAt + LUGGO_TRANSFER_PENDING_STATUS_DURATION;
