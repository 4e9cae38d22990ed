import { useQueryClient } from '@tanstack/react-query';
import { userControllerGenerateMembershipCard } from '@tarvo/api/operations';
import { userControllerGenerateGoogleMembershipCardOptions } from '@tarvo/api/queries';
import { isAndroid, isIOS } from '../../device/platform';
import { usePayloadQuery } from '../../http/payloadHooks';
import { useScreenQuery } from '../../http/useScreenQuery';
import { useBackendLanguage } from '../../language/useBackendLanguage';

/** The bytes of the pass file for the wallet on iOS, their query, and a way to wait for them. */
export function useProfileUserGenerateMembershipCardQuery() {
  const lang = useBackendLanguage();
  const queryClient = useQueryClient();
  const options = {
    queryKey: ['userControllerGenerateMembershipCard', lang],
    async queryFn(): Promise<ArrayBuffer> {
      const answer = await userControllerGenerateMembershipCard({
        query: { lang },
        headers: { Accept: 'application/vnd.apple.pkpass' },
        responseType: 'arraybuffer',
      });
      // An answer without its file is an envelope, which the wallet would refuse without a word.
      if (String(answer.headers['content-type']).includes('json')) throw new Error('No pass in the answer');
      return answer.request.response;
    },
  };
  const query = useScreenQuery({ ...options, enabled: isIOS() });
  return [query.data, query, () => queryClient.ensureQueryData(options)] as const;
}

/** The token for the wallet on Android. */
export function useProfileGenerateGoogleMembershipCardQuery() {
  const query = { lang: useBackendLanguage() };
  return usePayloadQuery({
    ...userControllerGenerateGoogleMembershipCardOptions({ query }),
    enabled: isAndroid(),
  });
}
