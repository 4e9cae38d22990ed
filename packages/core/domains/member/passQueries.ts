import { userControllerGenerateMembershipCard } from '@tarvo/api/operations';
import { userControllerGenerateGoogleMembershipCardOptions } from '@tarvo/api/queries';
import { isAndroid, isIOS } from '../../device/platform';
import { usePayloadQuery } from '../../http/payloadHooks';
import { useScreenQuery } from '../../http/useScreenQuery';
import { useLanguage } from '../../language/useLanguage';

/** The bytes of the pass file for the wallet on iOS. */
export function useProfileUserGenerateMembershipCardQuery() {
  const lang = useLanguage();
  const query = useScreenQuery({
    queryKey: ['userControllerGenerateMembershipCard', lang],
    queryFn: () =>
      userControllerGenerateMembershipCard({
        query: { lang },
        headers: { Accept: 'application/vnd.apple.pkpass' },
        responseType: 'arraybuffer',
      }),
    enabled: isIOS(),
  });
  const passFile: ArrayBuffer | undefined = query.data?.request?.response;
  return [passFile, query] as const;
}

/** The token for the wallet on Android. */
export function useProfileGenerateGoogleMembershipCardQuery() {
  const query = { lang: useLanguage() };
  return usePayloadQuery({
    ...userControllerGenerateGoogleMembershipCardOptions({ query }),
    enabled: isAndroid(),
  });
}
