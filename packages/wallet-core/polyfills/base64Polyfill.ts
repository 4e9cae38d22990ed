/*
 * Supplies btoa and atob where the runtime has none, or in place of its own when forced. Setup
 * assigns the codecs to globalThis and marks each function it installs. Status, validation and
 * cleanup read the globals as they are at that moment, so they keep no record of earlier setups.
 */
import { fromByteArray, toByteArray } from 'base64-js';
import { AppLogger } from '../AppLogger';
import { failedSetup, type Polyfill, type SetupOptions, type SetupResult } from './polyfill';

const GLOBAL_NAMES = ['btoa', 'atob'];

function encode(text: string) {
  const codes = text.split('').map((character) => character.charCodeAt(0));
  // Uint8Array would keep only the low eight bits, so '€' (0x20AC) would silently become 0xAC.
  if (codes.some((code) => code > 0xff)) throw new Error('Only single-byte characters can be encoded');
  return fromByteArray(Uint8Array.from(codes));
}

function decode(base64: string) {
  const digits = base64.replace(/\s/g, '').replace(/={1,2}$/, '');
  // One digit left over carries six bits, too few for a byte, so no valid text has that length.
  if (/[^A-Za-z\d+/]/.test(digits) || digits.length % 4 === 1) throw new Error('The text is not base64');
  // The padding dropped above is restored, as toByteArray wants a multiple of four: 'YQ' becomes
  // 'YQ==' and decodes to 'a'.
  const bytes = toByteArray(digits.padEnd(Math.ceil(digits.length / 4) * 4, '='));
  return Array.from(bytes, (byte) => String.fromCharCode(byte)).join('');
}

export class Base64Polyfill implements Polyfill {
  readonly polyfillMarker = '__wallet_base64_polyfilled__';

  setup({ forceOverride = false, enableLogging = false }: SetupOptions = {}) {
    return [
      this.setupGlobal('btoa', encode, forceOverride, enableLogging),
      this.setupGlobal('atob', decode, forceOverride, enableLogging),
    ];
  }

  setupGlobal(
    name: string,
    codec: (text: string) => string,
    forceOverride: boolean,
    enableLogging: boolean,
  ): SetupResult {
    try {
      // Read before the assignment below, which would make the answer true every time.
      const wasAlreadyAvailable = this.statusOf(name).available;
      if (forceOverride || !wasAlreadyAvailable) {
        Object.assign(globalThis, { [name]: codec });
        Object.assign(codec, { [this.polyfillMarker]: true });
        if (enableLogging) AppLogger.info(`[Wallet Core] Base64 Polyfill: ${name} configured`);
      }
      return { name, ok: true, wasAlreadyAvailable };
    } catch (error) {
      return failedSetup(name, error);
    }
  }

  validate() {
    return this.getStatus().every(({ available }) => available);
  }

  getStatus() {
    return GLOBAL_NAMES.map((name) => this.statusOf(name));
  }

  /** Spares the runtime's own functions, on which other code relies. */
  cleanup() {
    for (const { name, isPolyfilled } of this.getStatus())
      if (isPolyfilled) Reflect.deleteProperty(globalThis, name);
  }

  private statusOf(name: string) {
    const value: unknown = Reflect.get(globalThis, name);
    const available = typeof value === 'function';
    // The in operator throws on a primitive such as a string, so the function check has to come
    // first.
    return { name, available, type: typeof value, isPolyfilled: available && this.polyfillMarker in value };
  }
}

export const base64Polyfill = new Base64Polyfill();
