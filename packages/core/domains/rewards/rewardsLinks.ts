/*
 * Builds addresses on the rewards site and its image host from the app's language. Page addresses
 * go through `pageAddress`, which puts the site's locale before the path, while images carry the
 * language as a suffix of the file name.
 */
import { settings } from '@tarvo/settings';
import { LANGUAGES, type LanguageCode } from '../../language/languages';

const ACCOUNT_PAGES = {
  personalInfo: 'profile/personal-info',
  editProfile: 'profile/edit',
  rewardHistory: 'profile/transaction-history',
  useRewardDollar: 'profile/calculator',
  calculateReward: 'profile/acc-campaign-calculator',
  earn: 'earn',
  privileges: 'offers/year-round-privileges',
  contactUs: 'contact-us',
  register: 'account/register/mobile',
};

/**
 * Two of the scan pages are ordinary account pages, taken from the table above so that their paths
 * cannot drift apart.
 */
const SCAN_PAGES = {
  scanInfo: `campaigns/${settings.rewards.scanCampaignId}`,
  uploadReceipt: ACCOUNT_PAGES.earn,
  contactUs: ACCOUNT_PAGES.contactUs,
};

/**
 * Languages without an entry use the file name without a suffix, such as "points.jpg".
 */
const IMAGE_SUFFIXES: Partial<Record<LanguageCode, string>> = { 'zh-Hant': '_tc', 'zh-Hans': '_sc' };

export type AccountPage = keyof typeof ACCOUNT_PAGES;
export type RewardsGraphic = 'points' | 'bonus';

function pageAddress(language: string, path: string) {
  const locale = LANGUAGES.find(({ code }) => code === language)?.webViewLocale;
  // An unknown language gives the empty text instead of an address with a hole in it, so callers
  // must be ready for that.
  return locale ? `${settings.login.rewardsOrigin}/${locale}/${path}` : '';
}

export const getSSOLink = (language: string, key: AccountPage) => pageAddress(language, ACCOUNT_PAGES[key]);

export const getRewardsScanURL = (language: LanguageCode, key: keyof typeof SCAN_PAGES) =>
  pageAddress(language, SCAN_PAGES[key]);

export const getSSOImageURL = (language: LanguageCode, name: RewardsGraphic) =>
  `${settings.rewards.imageOrigin}/graphics/${name}${IMAGE_SUFFIXES[language] ?? ''}.jpg`;
