import { userControllerChangePassword } from '@tarvo/api/operations';
import { useRef } from 'react';
import { getUserCredentialsStore } from '../../auth/credentials';
import { answerOf, refusalOf } from '../../http/failure';
import { useWrite } from '../../http/useWrite';

async function sendPassword(newPassword: string) {
  if (!(await getUserCredentialsStore())?.accessToken) throw new Error('No access token');
  await userControllerChangePassword({ body: { newPassword } });
}

export function useChangePasswordMutation() {
  const unanswered = useRef<string>(undefined);

  /** Gives whether the change is certain. */
  async function change(newPassword: string) {
    try {
      await sendPassword(newPassword);
      return true;
    } catch (error) {
      // Nobody may set the password that already holds, as it may since a try that was not answered.
      if (refusalOf(error) && unanswered.current === newPassword) return false;
      if (!answerOf(error)) unanswered.current = newPassword;
      throw error;
    }
  }

  // The cache would otherwise hold the password for minutes after the screen has gone.
  const { mutate, isPending, error } = useWrite({ mutationFn: change, retry: false, gcTime: 0 });
  return { changePassword: mutate, isChangingPassword: isPending, passwordError: error };
}
