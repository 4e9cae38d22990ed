/*
 * Holds the picture and animation tables against the files they name, and pins down key lookup and
 * `naturalBox`. The folder is listed once, as the module loads, and the tests share that listing.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parse } from 'react-native-svg';
import { ANIMATIONS } from './animations';
import { IMAGES, isImageKey } from './images';
import { naturalBox } from './naturalBox';

const folder = join(__dirname, 'images');
const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
const pictureFiles = files.filter((file) => file.endsWith('.svg'));

test('every key finds its file, and answers with the same handle each time', () => {
  for (const accessor of Object.values(IMAGES)) expect(accessor()).toBe(accessor());
});

test('every picture file is a scalable drawing with something in it', () => {
  // The closing tag shows that the file is not cut short; the view box is what lets the drawing
  // scale.
  const isSound = (file: string) => {
    const text = readFileSync(join(folder, file), 'utf8').trim();
    const drawing = parse(text);
    return text.endsWith('</svg>') && drawing?.props.viewBox && drawing.children.length > 0;
  };
  expect(pictureFiles).not.toEqual([]);
  expect(pictureFiles.filter((file) => !isSound(file))).toEqual([]);
});

// The sizes in the table are written by hand, so they are compared with `w` and `h` in the JSON.
test.each(Object.entries(ANIMATIONS))('%s has frames and layers, at the size listed', async (_, accessor) => {
  const { width, height, load } = accessor();
  const { w, h, ip, op, layers } = (await load()).default;
  expect([w, h]).toEqual([width, height]);
  expect(op).toBeGreaterThan(ip);
  expect(layers).not.toEqual([]);
});

// Searches the source text of the tables, so a path counts only in single quotes and relative to
// the folder, as in './symbols/battery.svg'.
test('no picture file is left without a key', () => {
  const tables = files
    .filter((file) => file.endsWith('.ts'))
    .map((file) => readFileSync(join(folder, file), 'utf8'))
    .join();
  expect(pictureFiles.filter((file) => !tables.includes(`'./${file}'`))).toEqual([]);
});

// 'constructor' is inherited by every plain object and must not pass as a key; 'battery/battery'
// exists, but its accessor gives a component.
test.each([
  ['icBack/icBack', true],
  ['icback/icback', false],
  ['constructor', false],
  ['battery/battery', false],
])('"%s" from outside data names a picture: %s', (name, isKnown) => {
  expect(isImageKey(name)).toBe(isKnown);
});

// A height of 30 alone gets the ratio 200 / 100 = 2, and opposite edges count as a given size.
test.each([
  [{}, { width: 200, height: 100 }],
  [{ size: 24 }, { width: 24, height: 24 }],
  [
    { size: 24, style: { width: 50 } },
    { width: 50, height: 24 },
  ],
  [{ height: 30 }, { height: 30, aspectRatio: 2 }],
  [{ style: { top: 0, right: 0, bottom: 0, left: 0 } }, { top: 0, right: 0, bottom: 0, left: 0 }],
])('artwork of 200 by 100 that is given %j takes the box %j', (given, box) => {
  expect(naturalBox({ width: 200, height: 100 }, given)).toEqual(box);
});
