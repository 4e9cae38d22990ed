/*
 * Shows a configured notice in the current language, with wording that differs between iOS and the
 * other platform. Its link is merged into the description, which is then drawn as Markdown.
 */
import { isIOS } from '@tarvo/core/device/platform';
import { initConfigAtom } from '@tarvo/core/domains/content/config/initConfigAtom';
import { replacePlaceholders } from '@tarvo/core/language/replacePlaceholders';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { Markdown } from '@tarvo/ui/organisms/Markdown/Markdown';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useAtomValue } from 'jotai';
import { Subsection } from './Section';

const LINE_HEIGHT = 20;
const NOTICE_STYLES = {
  body: { fontSize: 15, lineHeight: LINE_HEIGHT, marginTop: SPACINGS.c16 },
  paragraph: { marginTop: 0, marginBottom: 0, lineHeight: LINE_HEIGHT },
};

export function PersonalInformationNotice() {
  const language = useLanguage();
  // The config may lack notices altogether or just one for this language; either way the component
  // draws nothing.
  const notice = useAtomValue(initConfigAtom).piaConfig?.[language];
  const description = isIOS() ? notice?.descriptionIOS : notice?.descriptionAOS;
  if (!notice || !description) return null;

  // The description needs both the wording and the target of its link, so if either is empty the
  // title stands alone.
  const { title, wordingForURL, redirectionURL } = notice;
  return (
    <Subsection title={title}>
      {!!wordingForURL && !!redirectionURL && (
        <Markdown style={NOTICE_STYLES}>
          {replacePlaceholders(description, `[${wordingForURL}](${redirectionURL})`)}
        </Markdown>
      )}
    </Subsection>
  );
}
