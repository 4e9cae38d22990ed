/*
 * Checks how successful answers with missing or null fields are mended before a caller gets them,
 * and what is logged about it. Faults put incomplete data into the sandbox's answer, a generated
 * operation fetches it, and the simulated crash log shows which missing fields led to something
 * being left out.
 */
import {
  bookmarkControllerGetBookmarks,
  contentfulControllerFindAllCarousel,
  luggoControllerGetTagByUserIdAndTagId,
} from '@tarvo/api/operations';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { sandbox } from '@tarvo/testing/sandbox';

const breadcrumbs = () => deviceLog('crashLog.log').map(({ detail }) => detail);

test('what a list’s record lacks is filled in, and a useless record is left out with a breadcrumb', async () => {
  const carousels = [
    {
      id: 'home',
      title: null,
      items: [{ identifier: 'a', title: null, new: null }, { title: 'No key' }, null],
    },
    { id: null, title: 'Secret' },
    { id: 'tips' },
  ];
  sandbox.fault({ operation: 'contentfulControllerFindAllCarousel', data: { carousels } });
  const { data } = await contentfulControllerFindAllCarousel();

  // The carousel without an id goes as a whole, as do the items without an identifier. A
  // carousel's missing title becomes '' and its missing items [], while an item's null title is
  // removed and its null `new` stays.
  expect(data.data?.carousels).toStrictEqual([
    { id: 'home', title: '', items: [{ identifier: 'a', new: null }] },
    { id: 'tips', title: '', items: [] },
  ]);
  // Missing fields are collected in a set, so one that several records lack gives a single line.
  expect(breadcrumbs()).toEqual([
    'GET /api/meta/contentful/carousel: left out what has no carousels.id',
    'GET /api/meta/contentful/carousel: left out what has no carousels.items.identifier',
  ]);
});

test('a tag stays for want of a name, and its id in the path is in no breadcrumb', async () => {
  const tag = { id: 'T1', name: null, style: 'NEW_MODEL', battery: { level: null }, linkedFlight: null };
  sandbox.fault({ operation: 'luggoControllerGetTagByUserIdAndTagId', data: { tag } });
  const { data } = await luggoControllerGetTagByUserIdAndTagId({ path: { tagId: 'T1' } });

  expect(data.data?.tag).toStrictEqual({ id: 'T1', name: '', style: 'NEW_MODEL', linkedFlight: null });
  // A battery without its level is dropped alone and the tag survives. The line names the route's
  // template, {tagId}, not the path that was asked.
  expect(breadcrumbs()).toEqual(['GET /api/luggo/luggos/{tagId}: left out what has no tag.battery.level']);
});

test('a tracked flight stays for want of the date that is shown', async () => {
  const flight = { id: 'F1', arrival: true, scheduledDate: '2031-05-10', displayDate: null };
  sandbox.fault({
    operation: 'bookmarkControllerGetBookmarks',
    data: { bookmarkList: [{ id: 'F1', flight }] },
  });
  const { data } = await bookmarkControllerGetBookmarks({ path: { type: 'flight' } });

  expect(data.data?.bookmarkList?.[0]?.flight).toMatchObject({ id: 'F1', displayDate: '' });
});
