import { userControllerGetProfileOptions, userControllerPatchProfileMutation } from '@tarvo/api/queries';
import { isAxiosError } from 'axios';
import { usePayloadMutation, usePayloadQuery } from '../../http/payloadHooks';

const RETRIES = 3;

export const isIncompleteProfileError = (error: unknown) =>
  isAxiosError(error) && error.response?.status === 424;

export const useProfileGetProfileLazyQuery = () =>
  usePayloadQuery({
    ...userControllerGetProfileOptions(),
    enabled: false,
    gcTime: 0,
    staleTime: 0,
    // Asking again cannot complete a profile, and the member is waiting for the login to go on.
    retry: (failures, error) => failures < RETRIES && !isIncompleteProfileError(error),
  });

export const useProfileUpdateUserProfileMutation = () =>
  usePayloadMutation(userControllerPatchProfileMutation());
