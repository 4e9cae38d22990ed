/*
 * Checks where the entry screen of the tag feature sends a member, and how many tag requests that
 * takes. Faults, the network and stored values are set first, then the screen is mounted in a
 * stack with the possible destinations, and the current route tells the outcome. The setup has to
 * be in place before enter, because the decision starts as soon as the screen is mounted.
 */
import { tagsAtom } from '@tarvo/core/domains/bookmarks/bookmarkAtoms';
import { luggoAccountTransferTimestampAtom } from '@tarvo/core/domains/tags/accountTransfer';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { startAs } from '@tarvo/testing/member';
import { renderInStack } from '@tarvo/testing/renderStack';
import { sandbox } from '@tarvo/testing/sandbox';
import { press } from '@tarvo/testing/steps';
import { act, waitFor } from '@testing-library/react-native';
import { LuggoCoordinatorScreen } from './LuggoCoordinatorScreen';

const CENTRE = 'LuggoCenterLandingScreen';
const SERIES = 'LuggoTrackMyBaggageScreen';
const TRANSFER = 'LuggoAccountPendingTransferScreen';
const TAG_LIST = 'luggoControllerGetAllTagsByUserId';

async function enter() {
  await startAs('mira');
  await renderInStack('LuggoCoordinatorScreen', LuggoCoordinatorScreen, {
    leadsTo: [CENTRE, SERIES, TRANSFER],
  });
}

const landsOn = (name: string) => waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name));
/**
 * Stores a transfer dated agoMs back from now.
 */
const transferred = (agoMs: number) => globalStore.set(luggoAccountTransferTimestampAtom, Date.now() - agoMs);
/**
 * Doesn't count as active, so a member with just this tag is treated like one without tags.
 */
const lostTag = { id: '1', name: 'Red', style: 'RFID', lost: true };

// A recent transfer decides before anything is asked, hence 0 requests. 60 seconds is still
// pending, while the 200 seconds used further down are not.
test.each<[string, string, number, () => void]>([
  ['only lost tags', SERIES, 1, () => sandbox.fault({ operation: TAG_LIST, data: { tags: [lostTag] } })],
  [
    'an unverified address',
    SERIES,
    1,
    () => sandbox.fault({ operation: 'userControllerGetProfile', data: { id: 'VR1' } }),
  ],
  ['a recent transfer', TRANSFER, 0, () => transferred(60_000)],
])('%s: lands on %s after %d tag requests', async (_, destination, requestCount, setUp) => {
  setUp();
  await enter();
  await landsOn(destination);
  expect(sandbox.requests(TAG_LIST)).toHaveLength(requestCount);
});

// times: 2 makes the tag list fail twice before it can load.
test('a member whose profile and tags fail to load is sent nowhere, and to the tags once those are known', async () => {
  sandbox.fault({ operation: 'userControllerGetProfile', status: 500 });
  sandbox.fault({ operation: TAG_LIST, status: 500, times: 2 });
  await enter();
  await press('Try Again');
  await landsOn(CENTRE);
});

test('waits to know about the network, then opens the centre and forgets an old transfer', async () => {
  transferred(200_000);
  simulatedNetwork.set(null);
  await enter();
  await landsOn('LuggoCoordinatorScreen');
  // An unknown network is not taken as offline: the screen neither asks nor decides from stored
  // tags.
  expect(sandbox.requests(TAG_LIST)).toEqual([]);

  await act(async () => simulatedNetwork.set(true));
  await landsOn(CENTRE);
  expect(globalStore.get(luggoAccountTransferTimestampAtom)).toBe(0);
});

// Offline the stored tags alone decide.
test.each([
  ['tags', [{ ...lostTag, lost: false }], CENTRE],
  ['no tags', [], SERIES],
])('offline, who last had %s gets the page for that', async (_, tags, destination) => {
  simulatedNetwork.set(false);
  globalStore.set(tagsAtom, tags);
  await enter();
  await landsOn(destination);
});
