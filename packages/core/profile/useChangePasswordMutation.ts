import { useMutation } from '@tanstack/react-query';
import { userControllerChangePassword } from '@tarvo/api/operations';
import { getUserCredentialsStore } from '../auth/credentials';

async function sendPassword(newPassword: string) {
  if (!(await getUserCredentialsStore())?.accessToken) throw new Error('No access token');
  await userControllerChangePassword({ body: { newPassword }, throwOnError: true });
}

export function useChangePasswordMutation() {
  // The cache would otherwise hold the password for minutes after the screen has gone.
  const { mutate, isPending, error } = useMutation({ mutationFn: sendPassword, retry: false, gcTime: 0 });
  return { changePassword: mutate, isChangingPassword: isPending, passwordError: error };
}
