// The library's index brings TLS, X.509 and much else. Its modules add themselves to this one object.
declare module 'node-forge/lib/forge' {
  import forge from 'node-forge';
  export default forge;
}
declare module 'node-forge/lib/pkcs1' {
  import type { md, pki } from 'node-forge';

  const pkcs1: {
    decode_rsa_oaep(key: pki.rsa.PrivateKey, bytes: string, options: { md: md.MessageDigest }): string;
  };
  export default pkcs1;
}
declare module 'node-forge/lib/*';
