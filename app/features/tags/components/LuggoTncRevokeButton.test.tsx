/*
 * Tests the revocation from the button press to the stored consent, against the sandbox services.
 * The helpers set up a member whose tags allow it and confirm the dialog. The tests then check
 * that consent is forgotten only when all tags could be unregistered, and that a failed try can be
 * repeated.
 */
import {
  acceptedTncDatesAtom,
  saveAcceptedTncDate,
} from '@tarvo/core/domains/content/terms/acceptedTncDates';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { SAMPLE_TAGS } from '@tarvo/sandbox/services/tags/sampleTags';
import { startAs } from '@tarvo/testing/member';
import { renderInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LuggoTncRevokeButton } from './LuggoTncRevokeButton';

const UNREGISTER = 'luggoControllerDeleteTagByUserIdAndTagId';
const ACCEPTED = new Date('2025-03-01');

async function press() {
  await fireEvent.press(await screen.findByText('Revoke consent'));
  await act(async () => simulatedDialogs.press('Continue'));
}

/**
 * The failed link matters: with a linked tag the button would open the sheet instead of the dialog
 * that press() confirms. Consent and link are set before rendering, so the first read of the tags
 * already sees them.
 */
async function revoke() {
  saveAcceptedTncDate('tc_luggo', ACCEPTED);
  await sandbox.control('tags/link', {
    tagId: SAMPLE_TAGS.linked.id,
    link: { linkStatus: 'ASSOCIATION_FAILED' },
  });
  await startAs('mira');
  await renderInApp(<LuggoTncRevokeButton />);
  await press();
}

test('unregisters every tag, lost ones too, and forgets the consent', async () => {
  await revoke();
  await screen.findByText(/Your consent is revoked/);
  expect(sandbox.requests(UNREGISTER)).toHaveLength(7);
  expect(globalStore.get(acceptedTncDatesAtom).tc_luggo).toBeNull();
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Revoke consent' })).toBeNull());
});

// A single refused request is enough: the others may go through, yet the consent date must stay.
test('keeps the consent when one tag cannot be unregistered', async () => {
  sandbox.fault({ operation: UNREGISTER, status: 500, times: 1 });
  await revoke();
  await screen.findByText(/could not be revoked/);
  expect(globalStore.get(acceptedTncDatesAtom).tc_luggo).toEqual(ACCEPTED);
});

test('a second try succeeds when the first did all, and nobody told', async () => {
  sandbox.fault({ operation: UNREGISTER, loseAnswer: true });
  // The list is read for the button, and then to unregister what is on it.
  sandbox.fault({ operation: 'luggoControllerGetAllTagsByUserId', status: 500 });
  sandbox.fault({ operation: 'luggoControllerGetAllTagsByUserId', delayMs: 1, times: 2 });
  await revoke();
  await screen.findByText(/could not be revoked/);

  // The second press reads the tags afresh, so those already removed by the first try are not
  // unregistered again.
  sandbox.clearFaults();
  await press();
  await screen.findByText(/Your consent is revoked/);
});
