/*
 * Creates the two RSA key pairs with which app and sandbox encrypt their traffic, and writes one
 * key file for each side.
 */
import { generateKeyPairSync } from 'node:crypto';
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT } from './run.mjs';

const createPair = () =>
  generateKeyPairSync('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs1', format: 'pem' },
  });

function write(folder, file, keys) {
  mkdirSync(join(ROOT, folder), { recursive: true });
  writeFileSync(join(ROOT, folder, file), JSON.stringify(keys));
}

// Each side encrypts with the other's public key and decrypts with its own private key.
const app = createPair();
const sandbox = createPair();
// Each file mixes halves of both pairs, so the two must come from the same run. Replacing just one
// leaves neither side able to decrypt the other.
write('packages/settings/generated', 'sandboxKeys.json', {
  publicKey: sandbox.publicKey,
  privateKey: app.privateKey,
});
write('sandbox/generated', 'keys.json', { publicKey: app.publicKey, privateKey: sandbox.privateKey });
