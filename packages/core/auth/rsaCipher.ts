import forge from 'node-forge/lib/forge';
import 'node-forge/lib/pem';
import 'node-forge/lib/rsa';
import 'node-forge/lib/sha256';

const { asn1, md, pem, pki, util } = forge;

const readKey = (text: string) => asn1.fromDer(pem.decode(text)[0]?.body ?? '');
const padding = () => ({ md: md.sha256.create() });

export function encryptWith(publicKey: string, plainText: string) {
  const key = pki.publicKeyFromAsn1(readKey(publicKey));
  return util.encode64(key.encrypt(util.encodeUtf8(plainText), 'RSA-OAEP', padding()));
}

export function decryptWith(privateKey: string, cipherText: string) {
  const key = pki.privateKeyFromAsn1(readKey(privateKey));
  return util.decodeUtf8(key.decrypt(util.decode64(cipherText), 'RSA-OAEP', padding()));
}
