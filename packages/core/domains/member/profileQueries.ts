/*
 * Reads and patches the member's profile through query hooks, and recognises by its status 424 the
 * refusal that stands for an incomplete profile.
 */
import { userControllerGetProfileOptions, userControllerPatchProfileMutation } from '@tarvo/api/queries';
import { refusalOf } from '../../http/failure';
import { usePayloadMutation, usePayloadQuery } from '../../http/payloadHooks';

export const isIncompleteProfileError = (error: unknown) => refusalOf(error)?.httpStatus === 424;

/**
 * Fetches only when the caller asks for it, and keeps no answer once unused.
 */
export const useProfileGetProfileLazyQuery = () =>
  usePayloadQuery({
    ...userControllerGetProfileOptions(),
    enabled: false,
    gcTime: 0,
    staleTime: 0,
  });

export const useProfileUpdateUserProfileMutation = () =>
  usePayloadMutation({
    ...userControllerPatchProfileMutation(),
    // One after the other, so that the last language holds.
    scope: { id: 'profileLanguage' },
  });
