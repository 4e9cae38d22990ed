/*
 * Supplies the cards of the three access guides and keeps a stored copy of each guide's page. A
 * page that is found is shown and saved; when it is missing, the saved copy is shown instead.
 */
import { mendAs } from '@tarvo/api/mend';
import type { ContentfulPage } from '@tarvo/api/records';
import { useAtom } from 'jotai';
import { useEffect } from 'react';
import { createJSONStorage } from '../../storage/createJSONStorage';
import { persistedAtom } from '../../storage/persistedAtom';
import { PAGE_IDS } from './ids/pages';
import { useContentfulPageData } from './useContentfulPageData';

export const AccessGuideType = { DEPARTURES: 'departures', ARRIVAL: 'arrival', TRANSIT: 'transit' } as const;

export type AccessGuide = (typeof AccessGuideType)[keyof typeof AccessGuideType];

/**
 * Has no sections, so a guide that was never seen gives an empty list of cards.
 */
const NO_PAGE: ContentfulPage = { id: '', title: '' };

const copyAtom = (key: string) =>
  persistedAtom(key, NO_PAGE, createJSONStorage<ContentfulPage>(mendAs('ContentfulPage')));

const accessGuideDeparturesAtom = copyAtom('accessGuideDepartures');
const accessGuideArrivalsAtom = copyAtom('accessGuideArrivals');
const accessGuideTransitAtom = copyAtom('accessGuideTransit');

/**
 * satisfies demands an entry for each guide, yet keeps the precise type of the entries.
 */
const GUIDES = {
  departures: { pageId: PAGE_IDS.GUIDE_DEPARTURE, copyAtom: accessGuideDeparturesAtom },
  arrival: { pageId: PAGE_IDS.GUIDE_ARRIVAL, copyAtom: accessGuideArrivalsAtom },
  transit: { pageId: PAGE_IDS.GUIDE_TRANSIT, copyAtom: accessGuideTransitAtom },
} satisfies Record<AccessGuide, unknown>;

/** The cards of a guide. The copy last seen stands in while the current language lacks its page. */
export function useAccessGuideCards(type: AccessGuide) {
  const { pageId, copyAtom } = GUIDES[type];
  const page = useContentfulPageData().findPageById(pageId);
  const [copy, setCopy] = useAtom(copyAtom);

  // Writes only when there is a page, so a missing one cannot wipe the copy.
  useEffect(() => {
    if (page) setCopy(page);
  }, [page, setCopy]);

  // The live page wins at once, before the effect has saved it. Only the first section counts, and
  // a gap anywhere on the way gives an empty list.
  return (page ?? copy).sections?.[0]?.cardItems ?? [];
}
