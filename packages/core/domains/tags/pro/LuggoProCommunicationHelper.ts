/*
 * Builds the byte frames that go to a tag and checks the tag's reply to the challenge. One
 * challenge text is encrypted under two keys: the first result is sent, the second is kept as the
 * reply to expect until another challenge replaces it. The other builders keep no state and do not
 * look at whether a challenge was passed, so the order of requests is up to the caller.
 */
import { concatBytes, equalBytes, hexToBytes, randomBytes } from '@noble/ciphers/utils.js';
import { settings } from '@tarvo/settings';
import dayjs from 'dayjs';
import { CommunicationCode } from './CommunicationCode';
import { asciiBytes, payloadOf } from './frames';

const BLOCK_LENGTH = 16;
const RANDOM_DIGITS = 8;

function randomDigits() {
  // The remainder can have fewer than eight digits, so zeros fill it up: 1234 becomes "00001234".
  const number = new DataView(randomBytes(4).buffer).getUint32(0) % 10 ** RANDOM_DIGITS;
  return String(number).padStart(RANDOM_DIGITS, '0');
}

/** Builds the requests of one connection. Nothing here may be logged. */
export class LuggoProCommunicationHelper {
  private expectedAnswer?: Uint8Array;

  constructor(private readonly secrets = settings.proTag) {}

  /** Each challenge replaces the one before, whose answer then fails. */
  async getAuthenticationData() {
    const { ecb } = await import('@noble/ciphers/aes.js');
    // With padding off the cipher takes whole blocks only, so a secretA of 8 characters and the 8
    // digits make exactly 16 bytes.
    const challenge = asciiBytes(this.secrets.secretA + randomDigits());
    const encrypt = (key: string) => ecb(hexToBytes(key), { disablePadding: true }).encrypt(challenge);
    this.expectedAnswer = encrypt(this.secrets.aesKey2);
    return concatBytes(asciiBytes(CommunicationCode.RequestAuthentication), encrypt(this.secrets.aesKey1));
  }

  isAuthenticationResponseValid(frame: Uint8Array) {
    return (
      this.expectedAnswer !== undefined && equalBytes(payloadOf(frame, BLOCK_LENGTH), this.expectedAnswer)
    );
  }

  /** Carries the phone's own time, in its own zone. */
  getStatusRequestData() {
    return asciiBytes(CommunicationCode.SystemStatus + dayjs().format('YYYYMMDDHHmmss'));
  }

  getActivationData() {
    return asciiBytes(CommunicationCode.RequestActivation + CommunicationCode.Yes);
  }

  getSystemCheckData() {
    return asciiBytes(CommunicationCode.SystemCheck);
  }
}
