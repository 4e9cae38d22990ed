import {
  luggoControllerSendEmailValidation,
  luggoControllerVerifyEmailValidation,
} from '@tarvo/api/operations';
import { encrypt } from '../../auth/rsa';
import { useLanguage } from '../../language/useLanguage';
import { useTagMutation } from './useTagMutation';

export function useLuggoRequestEmailVerificationMutation() {
  const language = useLanguage();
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
