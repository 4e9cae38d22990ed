import { userControllerChangePassword } from '@tarvo/api/operations';
import { getUserCredentialsStore } from '../../auth/credentials';
import { useWrite } from '../../http/useWrite';

async function sendPassword(newPassword: string) {
  if (!(await getUserCredentialsStore())?.accessToken) throw new Error('No access token');
  await userControllerChangePassword({ body: { newPassword } });
}

export function useChangePasswordMutation() {
  // The cache would otherwise hold the password for minutes after the screen has gone.
  const { mutate, isPending, error } = useWrite({ mutationFn: sendPassword, retry: false, gcTime: 0 });
  return { changePassword: mutate, isChangingPassword: isPending, passwordError: error };
}
