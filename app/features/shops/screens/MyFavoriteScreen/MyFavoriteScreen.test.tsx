/*
 * Runs the favourites screen against sandboxed data. Before each test the shops and art are stored
 * and four bookmarks are added through the API operation, so each test starts from the same
 * favourites. The tests then check counts and order, a shop without hours, and a failed load
 * followed by a retry.
 */
import {
  artAndCultureControllerGetArtAndCultureData,
  bookmarkControllerAddBookmark,
} from '@tarvo/api/operations';
import { artAndCultureAtom } from '@tarvo/core/domains/content/stores';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { renderScreen } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { aBrand, storeShops } from '@tarvo/testing/shops';
import { press } from '@tarvo/testing/steps';
import { fireEvent, screen } from '@testing-library/react-native';
import { MyFavoriteScreen } from './MyFavoriteScreen';

const bookmark = (type: 'shop' | 'art', id: string) =>
  bookmarkControllerAddBookmark({ path: { type, id }, body: { lang: 'en' } });
const tabs = () => screen.getByTestId('myFavorites_filterBar_scrollView');

beforeEach(async () => {
  storeShops();
  const art = (await artAndCultureControllerGetArtAndCultureData({ query: { lang: 'en' } })).data.data;
  globalStore.set(artAndCultureAtom, { en: art });
  // Three shops are bookmarked but two are expected on screen: closed-down adds to no count, so
  // All (3) is Aster, Basil and one art item.
  for (const id of ['aster', 'basil', 'closed-down']) await bookmark('shop', id);
  await bookmark('art', Object.values(art?.artCulture ?? {})[0]?.uniqueId ?? '');
});

test('favourites are counted by category and listed from Z to A, before the art', async () => {
  await renderScreen('MyFavoriteScreen', MyFavoriteScreen);
  // The pattern matches shop and art cards alike, so the index in this array is the position on
  // the screen.
  const cards = await screen.findAllByTestId(/myFavoritesListing_/);
  expect(tabs()).toHaveTextContent('All (3)Shop (1)Dine (1)Entertainment (0)Art & Culture (1)');
  expect(cards[0]).toHaveTextContent(/Basil/);
  expect(cards[1]).toHaveTextContent(/Aster/);
  expect(cards[2]).toHaveProp('testID', 'myFavoritesListing_artAndCulture_cards_item_0');

  await fireEvent.press(screen.getByText('Shop (1)'));
  // getByTestId throws on more than one match, so this line also proves that Basil and the art
  // card are gone.
  expect(screen.getByTestId(/myFavoritesListing_/)).toHaveTextContent(/Aster/);
  await fireEvent.press(screen.getByText('Entertainment (0)'));
  expect(screen.getByText('Explore Entertainment Options')).toBeOnTheScreen();
});

test('a shop that never closes is open, though it comes without hours', async () => {
  storeShops({ aster: aBrand('Aster', 'Shopping', [{ open: '', '24Hours': true }]) });
  await renderScreen('MyFavoriteScreen', MyFavoriteScreen);
  // Waits for the card first; otherwise the check for a missing label would pass on a screen that
  // is still loading.
  await screen.findByText('Aster');
  expect(screen.queryByLabelText('Closed now')).toBeNull();
});

test('lists that fail to load are not called empty, and can be tried again', async () => {
  sandbox.fault({ operation: 'bookmarkControllerGetBookmarks', status: 500 });
  await renderScreen('MyFavoriteScreen', MyFavoriteScreen);
  await screen.findByText('An error occurred. Please try again.');
  expect(tabs()).toHaveTextContent('All (-)Shop (-)Dine (-)Entertainment (-)Art & Culture (-)');

  // The fault has to be lifted before the press, or the second attempt would fail like the first.
  sandbox.clearFaults();
  await press('Try Again');
  await screen.findAllByTestId(/myFavoritesListing_/);
});
