/*
 * Supplies sections that a topic outline cannot express, looked up by page id. `composePage` calls
 * the matching function with the language and appends the result after its own sections; an id
 * without an entry adds nothing. The Luggo page gets one product section per tag and then a
 * section of support links.
 */
import type { ContentfulPageSection, LanguageCode } from '@tarvo/api/records';
import { inLanguage } from '../../frame/languages';
import { siteOrigin } from '../../frame/sites';
import { picture } from '../../pictures/addresses';
import { websiteLink } from '../website/topics';
import { LABELS } from './labels';
import { SENTENCES } from './sentences';

const TAGS = [
  {
    productId: 'luggo_pro',
    title: 'Luggo Pro',
    subject: 'radar',
    price: 268,
    says: 'luggoPro',
    path: 'luggopro',
  },
  { productId: 'luggo', title: 'Luggo', subject: 'luggage', price: 88, says: 'luggo', path: 'luggo' },
] as const;

const tagSections = (lang?: LanguageCode): ContentfulPageSection[] => [
  ...TAGS.map(({ productId, title, subject, price, says, path }) => ({
    contentType: 'product-section',
    productId,
    title,
    body: inLanguage(SENTENCES[says], lang),
    productImage: { url: picture(subject, title) },
    productPriceText: `$${price}`,
    productPrimaryAction: {
      contentType: 'external-link',
      title: inLanguage(LABELS.buy, lang),
      url: siteOrigin('shop'),
      openUsingInAppBrowser: true,
    },
    productSecondaryAction: {
      contentType: 'deepLink',
      title: inLanguage(LABELS.register, lang),
      link: `tarvo://${path}/instructions`,
    },
  })),
  {
    contentType: 'quick-links-section',
    // The app finds the support page by these two titles, in every language.
    title: 'Vairo Rewards Member',
    links: [
      websiteLink('luggo-guide', lang),
      { ...websiteLink('luggo-faq', lang), title: 'Product Support' },
    ],
  },
];

/** What a few pages have beyond their outline. */
export const EXTRA_SECTIONS: Record<string, (lang?: LanguageCode) => ContentfulPageSection[]> = {
  // Keys must equal page ids exactly; a misspelt one is simply never looked up.
  about_tarvo: () => [{ contentType: 'app-version-section', title: 'Tarvo' }],
  luggo_registration: tagSections,
};
