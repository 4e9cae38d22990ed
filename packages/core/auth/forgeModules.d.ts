// The library's index brings TLS, X.509 and much else. Its modules add themselves to this one object.
declare module 'node-forge/lib/forge' {
  import forge from 'node-forge';
  export default forge;
}
declare module 'node-forge/lib/*';
