import { urlOpener } from '@tarvo/platform/urlOpener';
import { getPlatformPageUrl } from '@tarvo/wallet-core';
import { Text } from 'react-native';

export const getParticipatingAirlinesUrl = (locale: string) =>
  getPlatformPageUrl('participating-airlines', locale);

/** The page is only further reading, so a failure to open it is not shown. */
export const openPage = (url: string) => void urlOpener.open(url).catch(() => undefined);

/** Takes the look of the sentence that it stands in. */
export function InlineLink({ url, children }: { url: string; children: string }) {
  return (
    <Text
      role="link"
      suppressHighlighting
      style={{ textDecorationLine: 'underline' }}
      onPress={() => openPage(url)}
    >
      {children}
    </Text>
  );
}
