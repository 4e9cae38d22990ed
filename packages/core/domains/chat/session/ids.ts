/*
 * Makes identifiers for chat users and requests, each with a time followed by random characters.
 */
import { inDeviceZone } from '../../../dates/zones';

const CAPITALS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789';

/**
 * Each random byte picks a character by its remainder: with 36 characters, byte 37 gives index 1,
 * 'B'.
 */
const randomText = (length: number, alphabet: string) =>
  Array.from(crypto.getRandomValues(new Uint8Array(length)), (byte) => alphabet[byte % alphabet.length]).join(
    '',
  );

export const generateChatbotUserId = () =>
  `QORL_app_${inDeviceZone().format('YYYYMMDDHHmmssSSS')}${randomText(32, CAPITALS)}`;

export const generateChatbotRequestId = () => `${Date.now()}-${randomText(7, CAPITALS.toLowerCase())}`;
