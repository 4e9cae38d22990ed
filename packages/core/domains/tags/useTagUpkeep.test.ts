/*
 * Runs the upkeep hook against the sandbox with fake timers and checks how often it asks again.
 * Each test changes the tag on the server side, lets time pass, and reads the link, the latest
 * event or the number of list requests.
 */
import { SAMPLE_TAGS } from '@tarvo/sandbox/services/tags/sampleTags';
import { startAs } from '@tarvo/testing/member';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { passTime } from '@tarvo/testing/steps';
import { useLuggoGetBaggageHistoryQuery } from './tagQueries';
import { useLuggoGetTagsQuery } from './useLuggoGetTagsQuery';
import { useTagUpkeep } from './useTagUpkeep';

const { id } = SAMPLE_TAGS.linked;

const countLists = () => sandbox.requests('luggoControllerGetAllTagsByUserId').length;

async function follow() {
  // Must come before the hook mounts, or its timers would run on real time.
  jest.useFakeTimers();
  await startAs('mira');
  const { result } = await renderHookInApp(() => {
    useTagUpkeep();
    // The upkeep hook reads the list without fetching it, so this query has to load it.
    const [tagList] = useLuggoGetTagsQuery();
    const [bag] = useLuggoGetBaggageHistoryQuery(id);
    return {
      link: tagList?.tags?.find((tag) => tag.id === id)?.linkedFlight?.linkStatus,
      latest: bag?.history?.[0]?.events?.[0]?.eventType,
    };
  });
  await passTime(1000);
  return result;
}

test('a link that is under way is followed until it is settled', async () => {
  await sandbox.control('tags/link', { tagId: id, link: { linkStatus: 'ASSOCIATION_SENT' } });
  const result = await follow();
  expect(result.current.link).toBe('ASSOCIATION_SENT');
  await sandbox.control('tags/link', { tagId: id, link: { linkStatus: 'ASSOCIATION_FAILED' } });
  // Just longer than the first pause of 5 seconds for an unsettled link.
  await passTime(6000);
  expect(result.current.link).toBe('ASSOCIATION_FAILED');

  const count = countLists();
  await passTime(600_000);
  // A failed link is neither pending nor linked, so polling stops.
  expect(countLists()).toBe(count);
});

test('a link that nobody settles is asked for less and less', async () => {
  await sandbox.control('tags/link', { tagId: id, link: { linkStatus: 'ASSOCIATION_SENT' } });
  await follow();
  await passTime(600_000);
  // The pauses double from 5 seconds up to 120, so renewals fall at about 5, 15, 35, 75, 155, 275,
  // 395 and 515 seconds. A steady 5 seconds would make about 120.
  expect(countLists()).toBeLessThan(12);
});

test('a linked bag is followed to its belt', async () => {
  const result = await follow();
  await sandbox.control('tags/event', { tagId: id, eventType: 'ARRIVAL_TAG_BELT', belt: '3' });
  // A settled link is renewed every 120 seconds, so this spans one renewal.
  await passTime(121_000);
  expect(result.current.latest).toBe('ARRIVAL_TAG_BELT');
});
