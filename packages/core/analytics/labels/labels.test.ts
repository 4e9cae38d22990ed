/*
 * Checks the label lookups with tables of inputs and expected names, chosen mainly for fallbacks,
 * precedence between tables and titles that match no row.
 */
import { settings } from '@tarvo/settings';
import { contentPageName } from './contentPages';
import { errorFieldOf } from './parking';
import { personaScreenName, viewMoreButtonName } from './personas';
import { webPageName } from './webPages';

test.each([
  ['arrival_visa_tourist', undefined, 'arrivalVisaTourist'],
  ['arrival_visa_tourist', "What's new?", 'contentful'],
  ['service_and_facilities_atm', '', 'contentful'],
])('the content page %s, opened from %s, is reported as %s', (pageId, previousScreen, name) => {
  expect(contentPageName(pageId, previousScreen)).toBe(name);
});

// The origin is looked up before the previous screen, so the second row ends as 'externalLink'
// although 'Highlights & Promotions' has a name of its own.
test.each([
  ['https://shop.example', 'Highlights & Promotions', 'shopDineFeastYourWayViewMore'],
  [settings.content.tourismBoardOrigin, 'Highlights & Promotions', 'externalLink'],
  ['https://shop.example', 'home', 'externalLink'],
])('a page of %s, opened from %s, is reported as %s', (origin, previousScreen, name) => {
  expect(webPageName(origin, previousScreen)).toBe(name);
});

test.each([
  ["What's new?", 'whatsNew', undefined],
  ['Manage baggage at ease', 'personaListViewMore', 'homemanageBaggage'],
  ['constructor', 'personaListViewMore', undefined],
])('the carousel "%s" has the button %s and the screen %s', (title, button, screen) => {
  expect([viewMoreButtonName(title), personaScreenName(title)]).toEqual([button, screen]);
});

// 'License' is respelt as 'licence' before the search. The second text names both flight and
// email, and email wins by its earlier row.
test.each([
  ['Invalid License plate', 'licensePlateNumber'],
  ['Flight and email are missing', 'emailAddress'],
  ['Something else', undefined],
])('the form error "%s" is about %s', (text, field) => {
  expect(errorFieldOf(text)).toBe(field);
});
