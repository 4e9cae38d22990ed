import { CommunicationCode } from './CommunicationCode';
import { LuggoProSystemCheck } from './systemCheck';

// A request is a two-character code and its payload. An answer has two more bytes between the two.

export const UUID_SERVICE = '00008000-dec7-b4b8-794d-9434dc885ee9';
export const UUID_CHARACTERISTIC = '00008011-dec7-b4b8-794d-9434dc885ee9';

const PAYLOAD_OFFSET = 4;

export const asciiBytes = (text: string) => Uint8Array.from(text, (character) => character.charCodeAt(0));

const asciiText = (bytes: Uint8Array) => String.fromCharCode(...bytes);

export const codeOf = (frame: Uint8Array) => asciiText(frame.slice(0, 2));

/** Shorter than asked for when the frame ends early. */
export const payloadOf = (frame: Uint8Array, length: number) =>
  frame.slice(PAYLOAD_OFFSET, PAYLOAD_OFFSET + length);

/** The length is the sum of bytes 2 and 3, not a 16-bit number. */
export const decodeResponse = (frame: Uint8Array) =>
  asciiText(payloadOf(frame, (frame[2] ?? 0) + (frame[3] ?? 0)));

export function decodeSystemStatusResponse(frame: Uint8Array) {
  const [batteryLevel, charging, issue, activation] = asciiText(payloadOf(frame, 8)).match(/../gs) ?? [];
  return { batteryLevel, charging, issue, activation };
}

export const decodeRequestActivationResponse = (frame: Uint8Array) =>
  asciiText(payloadOf(frame, 2)) === CommunicationCode.Yes;

/** Throws when the frame is cut short. */
export const decodeSystemCheckResponse = (frame: Uint8Array) =>
  new LuggoProSystemCheck(asciiText(payloadOf(frame, 8)));
