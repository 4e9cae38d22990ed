import { hexToBytes } from '@noble/ciphers/utils.js';
import { settings } from '@tarvo/settings';

// The tag's side of the wire. It shares no code with the app's, so that a mistake in either shows.

export const TAG_SERVICE = '00008000-dec7-b4b8-794d-9434dc885ee9';
export const TAG_CHARACTERISTIC = '00008011-dec7-b4b8-794d-9434dc885ee9';

export interface TagFirmware {
  tagId: string;
  version: string;
  hasWrongKey: boolean;
  activationWord: string;
  selfTest: string;
}

const textOf = (bytes: Uint8Array) => String.fromCharCode(...bytes);
const bytesOf = (text: string) => Uint8Array.from(text, (character) => character.charCodeAt(0));

/** Bytes 2 and 3 add up to the payload's length. */
function answer(code: string, payload: string) {
  const half = Math.floor(payload.length / 2);
  return bytesOf(code + String.fromCharCode(half, payload.length - half) + payload);
}

async function answerChallenge(block: Uint8Array, hasWrongKey: boolean) {
  const { ecb } = await import('@noble/ciphers/aes.js');
  const cipher = (key: string) => ecb(hexToBytes(key), { disablePadding: true });
  const { secretA, aesKey1, aesKey2 } = settings.proTag;
  if (block.length !== 16) return [];
  const challenge = cipher(aesKey1).decrypt(block);
  if (!textOf(challenge).startsWith(secretA)) return [];
  return [answer('00', textOf(cipher(hasWrongKey ? aesKey1 : aesKey2).encrypt(challenge)))];
}

/** The notifications with which a tag answers one write. It ignores what it does not understand. */
export async function answersTo(frame: Uint8Array, tag: TagFirmware) {
  const request = textOf(frame);
  if (request.startsWith('00')) return answerChallenge(frame.slice(2), tag.hasWrongKey);
  if (/^10\d{14}$/.test(request))
    return [answer('01', tag.tagId), answer('04', tag.version), answer('10', '85NONOYS')];
  if (request === '20YS') return [answer('20', tag.activationWord)];
  return request === '40' ? [answer('40', tag.selfTest)] : [];
}
