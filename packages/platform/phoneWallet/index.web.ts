/*
 * Simulates the phone's wallet on the web: both ways of adding a pass log the call and show a
 * confirming dialog, and whether passes are taken comes from a switchable value.
 */
import { simulateCall } from '../simulator/deviceLog';
import { simulatedDialogs } from '../simulator/dialogs';
import { simulatedValue } from '../simulator/simulatedValue';
import type { PhoneWalletPort } from './types';

export const simulatedPhoneWallet = { canAddPasses: simulatedValue(true, 'phoneWallet.canAddPasses') };

/**
 * Does not wait for the dialog to be closed.
 */
function add(operation: string, size: number) {
  // The pass itself stays out of the log, which the panel shows.
  simulateCall(`phoneWallet.${operation}`, { size });
  simulatedDialogs.show({ title: 'Wallet', message: 'The pass was added.', buttons: [{ text: 'OK' }] });
}

export const phoneWallet: PhoneWalletPort = {
  addToWallet: async (passFile) => add('addToWallet', passFile.byteLength),
  canAddPasses: async () => simulatedPhoneWallet.canAddPasses.get(),
  addPassToGoogleWallet: async (token) => add('addPassToGoogleWallet', token.length),
};
