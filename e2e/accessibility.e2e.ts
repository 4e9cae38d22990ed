import AxeBuilder from '@axe-core/playwright';
import { expect, test } from './support/test';

/** Each screen, with a text that shows once its content is there. */
const SCREENS: [route: string, text: string | RegExp][] = [
  ['Home', "What's new?"],
  ['Flights', /^Gate \d+$/],
  ['ShopAndDine', 'What are you looking for?'],
  ['Me', 'Point Balance'],
];

for (const [route, text] of SCREENS) {
  test(`${route} has no serious accessibility violation`, async ({ app, page }) => {
    await app.launch({ member: 'mira' });
    await app.navigate(route);
    await expect(page.getByText(text).first()).toBeVisible();

    const { violations } = await new AxeBuilder({ page }).analyze();
    const serious = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
    expect(serious.map(({ id, nodes }) => `${id}: ${nodes[0]?.html.slice(0, 200)}`)).toEqual([]);
  });
}
