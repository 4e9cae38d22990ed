/*
 * Renders content screens in the test harness and checks what a user would see and what reaches
 * the device or the server. Pages are put straight into the global store, before or after
 * rendering depending on the case. Outgoing effects are read back through deviceDetails and
 * sandbox.requests.
 */
import type { ContentfulPage } from '@tarvo/api/records';
import { AIRPORT_URL } from '@tarvo/core/domains/content/airportUrl';
import { contentfulPagesAtom } from '@tarvo/core/domains/content/stores';
import { markLost } from '@tarvo/core/startup/useReferenceQuestion';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { renderScreen } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessGuideCardListingScreen } from './AccessGuideCardListingScreen/AccessGuideCardListingScreen';
import { ContactUsScreen } from './ContactUsScreen/ContactUsScreen';
import { ContentfulPageScreen } from './ContentfulPageScreen/ContentfulPageScreen';
import { HotPickSecondaryScreen } from './HotPickSecondaryScreen/HotPickSecondaryScreen';
import { MoreScreen } from './MoreScreen/MoreScreen';

/**
 * Replaces the whole store value, so calling it without pages leaves an empty English list. The
 * act wrapper lets mounted screens react before the next assertion.
 */
const storePages = (...en: ContentfulPage[]) => act(() => globalStore.set(contentfulPagesAtom, { en }));

// The screen is rendered while its page is not yet stored, so the missing Share button shows the
// waiting state.
test('a page shows once it is stored, counts one visit, and shares a link with its id encoded', async () => {
  const id = 'S&F - Battery';
  await renderScreen('ContentfulPageScreen', ContentfulPageScreen, { params: { pageId: id } });
  expect(screen.queryByLabelText('Share')).toBeNull();

  // The section of an unsupported type stands first, so seeing the text after it proves that it is
  // skipped without stopping the rest.
  const sections = [
    { contentType: 'video-section', title: 'Unknown' },
    { contentType: 'text-section', body: 'Charge here' },
  ];
  await storePages({ id, title: 'Batteries', shareEnabled: true, sections });
  expect(screen.getByText('Charge here')).toBeTruthy();
  expect(screen.queryByText('Unknown')).toBeNull();

  await fireEvent.press(screen.getByLabelText('Share'));
  // In the id, the ampersand must become %26, or it would end the pageId parameter early; each
  // space becomes %20.
  const link = `${AIRPORT_URL}/apps/contentPage?pageId=S%26F%20-%20Battery`;
  expect(deviceDetails('share')).toMatchObject([{ message: expect.stringContaining(link) }]);
  // The visit is posted asynchronously, hence the wait. The array must match in length too, so a
  // second visit would fail the test.
  await waitFor(() =>
    expect(sandbox.requests('contentVisitsControllerPostContentVisits')).toMatchObject([
      { body: { contentId: id, type: 'CONTENT_PAGE' } },
    ]),
  );
});

// An empty store alone must not be reported as a missing page. The flag given to markLost then
// separates the outcomes: true brings the retry button, false the final message.
test('a page is called missing only after the pages were fetched, and may come with another try', async () => {
  await storePages();
  await renderScreen('ContentfulPageScreen', ContentfulPageScreen, { params: { pageId: 'new' } });
  expect(screen.queryByText('No results found')).toBeNull();
  await act(() => markLost(contentfulPagesAtom, true));
  expect(screen.getByRole('button', { name: 'Try Again' })).toBeTruthy();
  await act(() => markLost(contentfulPagesAtom, false));
  expect(screen.getByText('No results found')).toBeTruthy();
});

test('a guide keeps its cards when the page leaves the store, and a card without page id opens nothing', async () => {
  // The spy must be in place before the press, since the last assertion relies on errors logged
  // from then on.
  const complaint = jest.spyOn(console, 'error');
  const cardItems = [{ title: 'Check-in', link: { page: { id: '', contentType: 'page' } } }];
  await storePages({
    id: 'guide_departure',
    title: '',
    sections: [{ contentType: 'card-section', cardItems }],
  });
  // The type departures leads to the page stored under guide_departure.
  await renderScreen('AccessGuideCardListingScreen', AccessGuideCardListingScreen, {
    params: { type: 'departures' },
  });

  // Emptying the store after rendering checks that the card is still there to be pressed.
  await storePages();
  await fireEvent.press(screen.getByText('Check-in'));
  // The test's navigator would complain of any other route.
  expect(complaint).not.toHaveBeenCalled();
});

test("the contact row opens the first web link of the page's first link section", async () => {
  // The phone link comes first, so the test passes only if links are chosen by content type and
  // not by position.
  const links = [
    { contentType: 'phone-link', phoneNumber: '1' },
    { contentType: 'external-link', url: 'https://a.example/' },
  ];
  await storePages({
    id: 'contact_us',
    title: '',
    sections: [{ contentType: 'quick-links-section', links }],
  });
  await renderScreen('ContactUsScreen', ContactUsScreen);
  await fireEvent.press(screen.getByRole('button', { name: 'Contact Us' }));
  expect(deviceDetails('urlOpener.open')).toEqual(['https://a.example/']);
});

test('the list of recommendations drops repeats and unknown references before it stops at 200', async () => {
  const cards = Array.from({ length: 220 }, (_, index) => ({
    identifier: String(index),
    title: `Card ${index}`,
  }));
  const unknown = { identifier: 'unknown', type: 'facilities' };
  // The first 200 raw entries hold the unknown one, cards 0 to 29, and cards 0 to 168 again, which
  // is 169 different cards. Cutting before cleaning would therefore show 169, while the right
  // order shows cards 0 to 199.
  const recommendations = [unknown, ...cards.slice(0, 30), ...cards];
  await renderScreen('HotPickSecondaryScreen', HotPickSecondaryScreen, {
    params: { title: '', recommendations },
  });
  expect(screen.getAllByText(/^Card/)).toHaveLength(200);
  expect(screen.getByText('Card 199')).toBeTruthy();
});

test("the menu hides valet parking under maintenance, and opens a suggested app in the phone's own store", async () => {
  // The iOS setting matters for the later press, which expects that platform's store address.
  await renderScreen('MoreScreen', MoreScreen, {
    os: 'ios',
    params: { isValetParkingMaintenanceEnabled: true },
  });
  expect(screen.queryByText('Valet Parking')).toBeNull();

  await fireEvent.press(screen.getByText('Routavia'));
  expect(deviceDetails('urlOpener.open')).toEqual(['https://app-store.example/routavia']);
  // Logging may finish after the link opens, and earlier events may exist, so the test waits and
  // looks at the last one.
  await waitFor(() =>
    expect(deviceDetails('analytics.logEvent').at(-1)).toMatchObject({
      parameters: { app_store_id: 'example.routavia' },
    }),
  );
});
