/*
 * Takes the search screen from a first query to an opened result, then checks after a restart
 * which queries it remembers and what it finds offline.
 */
import { expect, test } from './support/test';

test('a search opens its results, is remembered, and still finds stored content offline', async ({
  app,
  page,
}) => {
  const screen = page.getByTestId('universal-search-screen');
  const input = screen.getByRole('searchbox');
  const recent = screen.getByTestId(/^recent-search-item-/);
  // fill() replaces the old text, so searches can follow one another without clearing the field.
  async function search(text: string) {
    await input.fill(text);
    await input.press('Enter');
  }

  await app.launch();
  await app.navigate('UniversalSearchScreen');
  await expect(input).toBeFocused();
  await search('zzzz');
  await expect(screen.getByText('No results found')).toBeVisible();
  await search('Yunhai');
  await expect(screen.getByRole('heading', { name: 'Ferry Schedule' })).toBeVisible();

  await search('basi');
  await screen.getByRole('button', { name: 'Basil' }).click();
  await app.expectRoute('ShopDetailScreen');

  await app.restart();
  await app.navigate('UniversalSearchScreen');
  // The newest entry comes first, and opening a result adds its name beside the typed text. Three
  // of four entries show: "zzzz" appears only once "basi" is removed.
  await expect(recent).toHaveText(['Basil', 'basi', 'Yunhai']);
  await screen.getByRole('button', { name: 'Remove basi', exact: true }).click();
  await expect(recent).toHaveText(['Basil', 'Yunhai', 'zzzz']);

  await app.setOnline(false);
  await recent.first().click();
  await expect(screen.getByRole('heading', { name: 'Dining' })).toBeVisible();
  await expect(screen.getByRole('button', { name: 'Basil' })).toBeVisible();
});
