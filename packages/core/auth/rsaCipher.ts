/*
 * Encrypts and decrypts short texts with RSA and OAEP padding. Keys come in as PEM text and cipher
 * text travels as base64. Encryption is left to the library, while decryption does the private-key
 * arithmetic with native big integers and hands the result back to the library to remove the
 * padding.
 */
import type { jsbn, pki as PKI } from 'node-forge';
import forge from 'node-forge/lib/forge';
import 'node-forge/lib/pem';
import pkcs1 from 'node-forge/lib/pkcs1';
import 'node-forge/lib/rsa';
import 'node-forge/lib/sha256';
import { modPow } from './modPow';

const { asn1, md, pem, pki, util } = forge;

const readKey = (text: string) => asn1.fromDer(pem.decode(text)[0]?.body ?? '');
const padding = () => ({ md: md.sha256.create() });
const toBigInt = (number: jsbn.BigInteger) => BigInt(`0x${number.toString(16)}`);

/** The library's own arithmetic runs as script, and would keep a phone's screen still for a second. */
function applyPrivateKey(key: PKI.rsa.PrivateKey, bytes: string) {
  const [p, q] = [toBigInt(key.p), toBigInt(key.q)];
  const message = BigInt(`0x${util.bytesToHex(bytes)}`);
  const byP = modPow(message, toBigInt(key.dP), p);
  const byQ = modPow(message, toBigInt(key.dQ), q);
  // Joins the two halves by the Chinese remainder theorem. A BigInt remainder keeps the sign of
  // its dividend, hence the correction below. With p = 5, q = 3 and qInv = 2, the halves 1 and 2
  // give -2, corrected to 3, and 2 + 3 * 3 = 11.
  const step = ((byP - byQ) * toBigInt(key.qInv)) % p;
  const plain = byQ + q * (step < 0n ? step + p : step);
  // toString drops leading zeros, but the padding is checked at full length, two hex digits for
  // each byte.
  return util.hexToBytes(plain.toString(16).padStart(bytes.length * 2, '0'));
}

export function encryptWith(publicKey: string, plainText: string) {
  const key = pki.publicKeyFromAsn1(readKey(publicKey));
  return util.encode64(key.encrypt(util.encodeUtf8(plainText), 'RSA-OAEP', padding()));
}

export function decryptWith(privateKey: string, cipherText: string) {
  const key = pki.privateKeyFromAsn1(readKey(privateKey));
  const bytes = applyPrivateKey(key, util.decode64(cipherText));
  return util.decodeUtf8(pkcs1.decode_rsa_oaep(key, bytes, padding()));
}
