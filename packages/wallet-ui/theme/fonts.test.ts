/*
 * Pins the face chosen for a family and weight, and the file listed for that face; an unknown
 * family gets the system's face and no file.
 */
import { FontAssets, getFontFamily } from './fonts';

test.each([
  ['SFProText', undefined, 'SFProText-Regular', 'SF-Pro-Text-Regular.ttf'],
  ['SFProDisplay', '800', 'SFProDisplay-Bold', 'SF-Pro-Display-Bold.ttf'],
  ['SFPro', '600', 'SFPro-Semibold', 'SF-Pro.ttf'],
  ['SFPro', 'bold', 'SFPro-Regular', 'SF-Pro.ttf'],
  ['Unknown', '400', 'sans-serif', undefined],
])('%s at weight %s', (family, weight, face, file) => {
  expect(getFontFamily(family, weight)).toBe(face);
  expect(FontAssets[face]).toBe(file);
});
