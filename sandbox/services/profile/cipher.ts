/*
 * Encrypts text for the app and decrypts text from it, with RSA-OAEP and base64 around the bytes.
 */
import { privateDecrypt, publicEncrypt } from 'node:crypto';
import keys from '../../generated/keys.json';

/**
 * Used on both sides, since decryption fails when the hash differs from the one used to encrypt.
 */
const oaepHash = 'sha256';

/**
 * OAEP is randomised, so the same text gives a different result each time and results can't be
 * compared. The text must fit into one RSA block.
 */
export const encryptForApp = (text: string) =>
  publicEncrypt({ key: keys.publicKey, oaepHash }, Buffer.from(text)).toString('base64');

export const decryptFromApp = (cipherText: string) =>
  privateDecrypt({ key: keys.privateKey, oaepHash }, Buffer.from(cipherText, 'base64')).toString();
