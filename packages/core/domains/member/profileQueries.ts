import { userControllerGetProfileOptions, userControllerPatchProfileMutation } from '@tarvo/api/queries';
import { isAxiosError } from 'axios';
import { usePayloadMutation, usePayloadQuery } from '../../http/payloadHooks';

export const isIncompleteProfileError = (error: unknown) =>
  isAxiosError(error) && error.response?.status === 424;

export const useProfileGetProfileLazyQuery = () =>
  usePayloadQuery({
    ...userControllerGetProfileOptions(),
    enabled: false,
    gcTime: 0,
    staleTime: 0,
  });

export const useProfileUpdateUserProfileMutation = () =>
  usePayloadMutation(userControllerPatchProfileMutation());
