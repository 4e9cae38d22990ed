/*
 * Covers the two steps of verifying an email address: asking for a validation to be sent, then
 * confirming it with a code.
 */
import {
  luggoControllerSendEmailValidation,
  luggoControllerVerifyEmailValidation,
  userControllerGetProfile,
} from '@tarvo/api/operations';
import { encrypt } from '../../auth/rsa';
import { DONE, usePayloadMutation } from '../../http/payloadHooks';
import { useBackendLanguage } from '../../language/useBackendLanguage';

export function useLuggoRequestEmailVerificationMutation() {
  const language = useBackendLanguage();
  return usePayloadMutation({
    // The address is encrypted before it enters the request body, and a failure to encrypt rejects
    // the mutation before anything is sent.
    mutationFn: async ({ email, transfer }: { email: string; transfer: boolean }) =>
      (
        await luggoControllerSendEmailValidation({
          body: { email: await encrypt(email), language },
          query: { transfer },
        })
      ).data,
  });
}

export function useLuggoConfirmEmailVerificationMutation() {
  return usePayloadMutation({
    mutationKey: ['luggoControllerVerifyEmailValidation'],
    mutationFn: async (body: { code: string }) => (await luggoControllerVerifyEmailValidation({ body })).data,
    // Reads the outcome from the user's profile instead of the confirmation's own answer;
    // undefined means that the profile does not show the address as verified.
    findOut: async () =>
      (await userControllerGetProfile()).data.data?.isLuggoEmailVerified ? DONE : undefined,
  });
}
