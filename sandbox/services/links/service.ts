/*
 * Answers lookups of external links by id and describes one promotional banner. Link titles and
 * addresses depend on the language of the request, so both are put together anew for each call.
 */
import type { ContentfulExternalLink, LanguageCode } from '@tarvo/api/records';
import { ApiFailure } from '../../frame/envelope';
import { inLanguage, type Translated } from '../../frame/languages';
import { defineService } from '../../frame/service';
import { picture } from '../../pictures/addresses';
import { websiteLink, websiteUrl } from '../website/topics';

const FIRST_AGENT: Translated = [
  'Book with Tessel Coachways',
  '向 Tessel 客運訂票',
  '向 Tessel 客运订票',
  'テッセルバスで予約',
  'Tessel 버스 예약',
];
const SECOND_AGENT: Translated = [
  'Book with Norvale Link',
  '向 Norvale 快線訂票',
  '向 Norvale 快线订票',
  'ノーヴェイルリンクで予約',
  'Norvale 링크 예약',
];

/**
 * The ids are matched exactly, with their spaces, underscores and capitals. Where a link is spread
 * first, the property after it wins: BBA1 and BBA2 share the coaches page and differ only in their
 * title, and the railway link overrides just how it opens.
 */
const externalLinks = (lang?: LanguageCode) =>
  new Map<string, ContentfulExternalLink>([
    ['TD Important Notice URL', websiteLink('notices', lang)],
    ['MTR_AEL_Ticketing_URL', { ...websiteLink('railway', lang), openUsingInAppBrowser: false }],
    ['Orvane More Info URL', websiteLink('offers', lang)],
    ['Luggo Pro Usage Instructions', websiteLink('luggo-guide', lang)],
    ['Luggo Pro Support transfer tags', websiteLink('luggo-faq', lang)],
    ['BBA1', { ...websiteLink('coaches', lang), title: inLanguage(FIRST_AGENT, lang) }],
    ['BBA2', { ...websiteLink('coaches', lang), title: inLanguage(SECOND_AGENT, lang) }],
  ]);

export default defineService({
  operations: {
    contentfulControllerFindExternalLinkById({ query: { id, lang } }) {
      const link = externalLinks(lang).get(id);
      if (!link) throw new ApiFailure(404, 'There is no link with this id');
      return link;
    },
    // The picture and the 12 hours are the same for everyone; only the link follows the language.
    contentfulControllerFindImageBanner: ({ query: { lang } }) => ({
      image: { url: picture('gift', 'double points', 'strip') },
      canBeDismissed: true,
      link: { contentType: 'deepLink', link: websiteUrl('offers', lang) },
      reappearAfterHours: 12,
    }),
  },
});
