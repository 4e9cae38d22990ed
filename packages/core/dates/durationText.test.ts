/*
 * Checks omitted zero parts and optional seconds; 0.4 minutes is 24 seconds, which stay hidden and
 * leave nothing.
 */
import { durationText } from './durationText';

test.each([
  [135, 'en', {}, '2h 15m'],
  [120, 'en', {}, '2h'],
  [0.4, 'en', {}, ''],
  [95, 'zh-Hant', {}, '1小時 35分鐘'],
  [1.5, 'en', { seconds: true }, '1m 30s'],
] as const)('%s minutes in %s with %j read "%s"', (minutes, language, visibility, text) => {
  expect(durationText(minutes, language, visibility)).toBe(text);
});
