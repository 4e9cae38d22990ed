import {
  luggoControllerSendEmailValidation,
  luggoControllerVerifyEmailValidation,
} from '@tarvo/api/operations';
import { encrypt } from '../../auth/rsa';
import { useBackendLanguage } from '../../language/useBackendLanguage';
import { useTagMutation } from './useTagMutation';

export function useLuggoRequestEmailVerificationMutation() {
  const language = useBackendLanguage();
  return useTagMutation({
    mutationFn: async ({ email, transfer }: { email: string; transfer: boolean }) =>
      luggoControllerSendEmailValidation({
        body: { email: await encrypt(email), language },
        query: { transfer },
      }),
  });
}

export function useLuggoConfirmEmailVerificationMutation() {
  return useTagMutation({
    mutationKey: ['luggoControllerVerifyEmailValidation'],
    mutationFn: (body: { code: string }) => luggoControllerVerifyEmailValidation({ body }),
  });
}
