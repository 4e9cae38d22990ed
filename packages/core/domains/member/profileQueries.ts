import { userControllerGetProfileOptions, userControllerPatchProfileMutation } from '@tarvo/api/queries';
import { refusalOf } from '../../http/failure';
import { usePayloadMutation, usePayloadQuery } from '../../http/payloadHooks';

export const isIncompleteProfileError = (error: unknown) => refusalOf(error)?.httpStatus === 424;

export const useProfileGetProfileLazyQuery = () =>
  usePayloadQuery({
    ...userControllerGetProfileOptions(),
    enabled: false,
    gcTime: 0,
    staleTime: 0,
  });

/** Tells the backend in which language to write. The second try waits for the line, lest pushes stay in the old one. */
export const useProfileUpdateUserProfileMutation = () =>
  usePayloadMutation({
    ...userControllerPatchProfileMutation(),
    networkMode: 'offlineFirst',
    retry: 1,
    // One after the other, so that the last one holds.
    scope: { id: 'profileLanguage' },
  });
