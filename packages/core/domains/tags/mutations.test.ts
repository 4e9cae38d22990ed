/*
 * Runs the tag mutations against the sandbox backend, together with the query that lists the tags.
 * The hooks are rendered side by side in one app, so a test can change something through a
 * mutation and then wait for the list to show it. Faults set on the sandbox stand in for refusals
 * and lost answers.
 */
import { SAMPLE_TAGS } from '@tarvo/sandbox/services/tags/sampleTags';
import { startAs } from '@tarvo/testing/member';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import {
  useLuggoBatchDeleteFlightLinksMutation,
  useLuggoBatchPostFlightLinksMutation,
} from './linkMutations';
import { useLuggoRefreshDeviceInfoMutation, useLuggoRegisterTagMutation } from './tagMutations';
import { useLuggoGetTagsQuery } from './useLuggoGetTagsQuery';

const { linked, unlinked, foreign, unregistered } = SAMPLE_TAGS;

/**
 * The member must be signed in before rendering, and the list loaded before `target` is built,
 * because the flight is borrowed from the tag that is already linked.
 */
async function renderHooks() {
  await startAs('mira');
  const { result } = await renderHookInApp(() => ({
    tags: useLuggoGetTagsQuery()[0]?.tags,
    register: useLuggoRegisterTagMutation()[1].mutateAsync,
    link: useLuggoBatchPostFlightLinksMutation([unlinked.id, foreign.id])[1].mutateAsync,
    unlink: useLuggoBatchDeleteFlightLinksMutation()[1].mutateAsync,
    refresh: useLuggoRefreshDeviceInfoMutation()[1].mutateAsync,
  }));
  // Looks into `result.current` at each call and so sees later renders. The mutations returned
  // below are those of the moment when the list had loaded.
  const tagWithId = (id: string) => result.current.tags?.find((tag) => tag.id === id);
  await waitFor(() => expect(tagWithId(linked.id)).toBeDefined());
  const target = {
    identifier: tagWithId(linked.id)?.linkedFlight?.flightIdentifier ?? '',
    viaAirport: 'QVX',
  };
  return { ...result.current, tagWithId, target };
}

test('a refused registration rejects; an accepted one shows in the list', async () => {
  const { register, tagWithId } = await renderHooks();
  // This tag cannot be registered by the member, and the backend's status must reach the caller.
  await act(() => expect(register({ id: foreign.id, name: 'Red' })).rejects.toMatchObject({ status: 403 }));
  await act(() => register({ id: unregistered.id, name: 'Red' }));
  await waitFor(() => expect(tagWithId(unregistered.id)?.name).toBe('Red'));
});

test('a tag that was registered unheard of takes the name of the next try', async () => {
  const { register, tagWithId } = await renderHooks();
  // The backend registers the tag, but its answer is lost. The list fails as well, so the mutation
  // cannot find out that it succeeded and has to reject.
  sandbox.fault({ operation: 'luggoControllerRegisterTag', loseAnswer: true, times: 1 });
  sandbox.fault({ operation: 'luggoControllerGetAllTagsByUserId', status: 500 });
  await act(() => expect(register({ id: unregistered.id, name: 'Red' })).rejects.toThrow());
  sandbox.clearFaults();
  // The tag already exists under the first name by now, so this try must replace the name rather
  // than fail or keep "Red".
  await act(() => register({ id: unregistered.id, name: 'Blue' }));
  await waitFor(() => expect(tagWithId(unregistered.id)?.name).toBe('Blue'));
});

test('a batch fails when one link is refused, and the list shows the one that was accepted', async () => {
  const { link, tagWithId, target } = await renderHooks();
  // The batch holds two tags, of which the foreign one is refused. The error must not keep the
  // list from being fetched again, or the accepted link would stay unseen.
  await act(() => expect(link(target)).rejects.toThrow('Failed to post flight links'));
  await waitFor(() => expect(tagWithId(unlinked.id)?.linkedFlight?.flightIdentifier).toBe(target.identifier));
});

test('an unlink counts only with 200, and a refresh only with 201', async () => {
  const { unlink, refresh, target } = await renderHooks();
  const links = [{ tagId: linked.id, ...target }];
  // The fault lasts for one call: the first unlink is answered with 201 and counts as refused, the
  // second gets the usual answer and succeeds.
  sandbox.fault({ operation: 'luggoControllerDeleteFlightLink', status: 201, times: 1 });
  await act(async () => {
    await expect(unlink(links)).rejects.toThrow('Failed to delete flight links');
    await expect(unlink(links)).resolves.toBe(true);
    await expect(refresh([linked.id])).resolves.toBe(true);
    // One tag that cannot be refreshed makes the whole result false. Unlike the link batches, a
    // refresh does not reject here.
    await expect(refresh([linked.id, foreign.id])).resolves.toBe(false);
  });
});
