/*
 * Builds the texts that describe a request: the labels of its claims and the sentence that
 * introduces them.
 */
import type { ClaimName, Localized } from '@tarvo/wallet-core';
import { inLocale, type useT } from '../texts/translate';

type Translate = ReturnType<typeof useT>;

/** Both parts of a name have one label, which is listed once. */
export const claimLabelsOf = (t: Translate, claims: ClaimName[]) => [
  ...new Set(claims.map((claim) => t(claim))),
];

/**
 * The tense is the start of the text key: 'requested' gives requestedFollowingInformation, or its
 * NoAirline form without a name.
 */
export function requestLineOf(
  t: Translate,
  tense: 'requests' | 'requested',
  airline: Localized | undefined,
  locale: string,
) {
  const airlineName = inLocale(airline, locale);
  return airlineName
    ? t(`${tense}FollowingInformation`, { airlineName })
    : t(`${tense}FollowingInformationNoAirline`);
}
