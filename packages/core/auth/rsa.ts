import { settings } from '@tarvo/settings';

// Agreed with the backend: UTF-8 text, OAEP padding with SHA-256, base64 cipher text.
// Loaded on first use, since a guest's start-up never needs it.
const loadCipher = () => import('./rsaCipher');

/** For the backend alone: the app's private key belongs to another pair. */
export const encrypt = async (plainText: string) =>
  (await loadCipher()).encryptWith(settings.backend.publicKey, plainText);

export const decrypt = async (cipherText: string) =>
  (await loadCipher()).decryptWith(settings.backend.privateKey, cipherText);
