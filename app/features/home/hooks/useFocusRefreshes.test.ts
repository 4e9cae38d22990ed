/*
 * Runs the focus refreshes, the tag upkeep and the tag query side by side, as their requests for
 * the same list could add up, and counts those requests over two minutes.
 */
import { useLuggoGetTagsQuery } from '@tarvo/core/domains/tags/useLuggoGetTagsQuery';
import { useTagUpkeep } from '@tarvo/core/domains/tags/useTagUpkeep';
import { startAs } from '@tarvo/testing/member';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { passTime } from '@tarvo/testing/steps';
import { noop } from 'es-toolkit';
import { useFocusRefreshes } from './useFocusRefreshes';

test('for the card of a linked bag, the tags are asked for once every two minutes', async () => {
  jest.useFakeTimers();
  await startAs('mira');
  await renderHookInApp(() => {
    useFocusRefreshes(noop);
    useTagUpkeep();
    useLuggoGetTagsQuery();
  });
  await passTime(10_000);
  const countLists = () => sandbox.requests('luggoControllerGetAllTagsByUserId').length;
  // Counting from here leaves out whatever the hooks requested in the first ten seconds.
  const before = countLists();
  await passTime(120_000);
  expect(countLists()).toBe(before + 1);
});
