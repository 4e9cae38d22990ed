/*
 * Checks through the sandbox that each kind of picture address yields a complete SVG, identical on
 * a second load, and that unknown subjects give a 404.
 */
import { sendToSandbox } from '@tarvo/testing/sandbox';
import { airlineLogo, brandLogo, iconPicture, picture, poster } from '../../pictures/addresses';

const load = (address: string) => sendToSandbox(new Request(`http:${address}?w=300&h=200`));

test.each([
  picture('coffee', 'Tea & <Toast> / 茶', 'square'),
  poster('offers', 'card', 'ja'),
  brandLogo('gem', 'Lumé'),
  airlineLogo('ZQ'),
  iconPicture('wifi'),
])('%s is drawn, the same every time', async (address) => {
  const drawing = await (await load(address)).text();

  expect(drawing).toMatch(/^<svg.*<\/svg>$/s);
  expect(drawing).not.toMatch(/undefined|NaN|Toast/);
  expect(await (await load(address)).text()).toBe(drawing);
});

// Every plain object inherits `constructor`, so a careless lookup by key would take it for a
// subject.
test('an unknown subject is not found', async () => {
  expect((await load(picture('coffee').replace('coffee', 'constructor'))).status).toBe(404);
});
