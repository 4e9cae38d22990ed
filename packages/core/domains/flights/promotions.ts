/*
 * Keeps the flight promotions of each language in storage, indexed by airport and by keyword, and
 * picks the carousel to show. The hook indexes the fetched list and stores it under the current
 * language; until an answer arrives it gives what was stored before. The choice goes from a key to
 * its ids, from the first id to the promotion, and from there to the carousel for the direction.
 */
import { mendMap, mendRecord } from '@tarvo/api/mend';
import type { FlightPromo } from '@tarvo/api/records';
import { union } from 'es-toolkit';
import { useAtom } from 'jotai';
import { useEffect } from 'react';
import type { LanguageCode } from '../../language/languages';
import { useLanguage } from '../../language/useLanguage';
import { createJSONStorage } from '../../storage/createJSONStorage';
import { persistedAtom } from '../../storage/persistedAtom';
import { useMetaContentfulFlightPromoBannerQuery } from '../content/queries/flights';

export interface FlightPromoIndex {
  flightPromoByAirport: Record<string, string[]> | null;
  flightPromoByKeyword: Record<string, string[]> | null;
  flightPromoIdMap: Record<string, FlightPromo> | null;
}

/**
 * Used for a language with nothing stored. Its lookups give undefined, so no carousel is chosen,
 * not even the default one.
 */
const NOT_LOADED: FlightPromoIndex = {
  flightPromoByAirport: null,
  flightPromoByKeyword: null,
  flightPromoIdMap: null,
};

const DEFAULT_PROMOTION_ID = 'default_flight_promotion_banner';

const flightPromoAtom = persistedAtom<Partial<Record<LanguageCode, FlightPromoIndex>>>(
  'flightPromoAtom',
  {},
  createJSONStorage(mendMap(mendRecord({ flightPromoIdMap: 'FlightPromo{}?' }))),
);

/**
 * Ids keep the order of the list, each once per key, even if a promotion repeats a keyword. The
 * order matters, as choosePromoCarousel takes only the first id under a key.
 */
function idsByKey(promotions: FlightPromo[], keysOf: (promotion: FlightPromo) => string[]) {
  const ids = new Map<string, string[]>();
  for (const promotion of promotions)
    for (const key of keysOf(promotion)) ids.set(key, union(ids.get(key) ?? [], [promotion.id]));
  return Object.fromEntries(ids);
}

export const indexPromotions = (promotions: FlightPromo[]): FlightPromoIndex => ({
  flightPromoByAirport: idsByKey(promotions, ({ airport }) => (airport?.iata ? [airport.iata] : [])),
  flightPromoByKeyword: idsByKey(promotions, ({ searchKeywords }) =>
    (searchKeywords ?? []).map(({ keyword }) => keyword),
  ),
  flightPromoIdMap: Object.fromEntries(promotions.map((promotion) => [promotion.id, promotion])),
});

/** Gives the stored promotions of the current language, and the query that keeps them current. */
export function useIndexedPromotionBanner() {
  const language = useLanguage();
  const [indexes, setIndexes] = useAtom(flightPromoAtom);
  const [payload, query] = useMetaContentfulFlightPromoBannerQuery();
  const promotions = payload?.flightPromoBanners;
  const index = indexes[language] ?? NOT_LOADED;

  useEffect(() => {
    // Only the current language is replaced. Without an answer nothing is written, so the stored
    // promotions stay.
    if (promotions) setIndexes((stored) => ({ ...stored, [language]: indexPromotions(promotions) }));
  }, [promotions, language, setIndexes]);

  return [index, query] as const;
}

/** What the traveller is looking at. */
export interface PromotionContext {
  selectedSuggestionAirportIATA?: string;
  searchValue: string;
  /** Absent on the tab that shows both directions. */
  arrival?: boolean;
  showDefaultBanner: boolean;
}

function carouselOf(promotion: FlightPromo | undefined, arrival?: boolean) {
  // The test is for undefined and not for a falsy value, because false means departures.
  if (arrival === undefined) return promotion?.allBannerCarousel;
  return arrival ? promotion?.arrivalBannerCarousel : promotion?.departureBannerCarousel;
}

/** An airport's promotion comes before a keyword's, and the default one fills in where it may. */
export function choosePromoCarousel(index: FlightPromoIndex, context: PromotionContext) {
  const { selectedSuggestionAirportIATA, searchValue, arrival, showDefaultBanner } = context;
  const byId = (id?: string) => (id ? index.flightPromoIdMap?.[id] : undefined);
  // A selected airport overrides the typed text. Only typed text is put in upper case, so "xvn"
  // finds XVN.
  const airportIds = index.flightPromoByAirport?.[selectedSuggestionAirportIATA ?? searchValue.toUpperCase()];
  const [, keywordIds] =
    // Every text includes a blank one.
    Object.entries(index.flightPromoByKeyword ?? {}).find(
      ([keyword]) => keyword.trim() && searchValue.includes(keyword),
    ) ?? [];
  const chosen = byId(airportIds?.[0]) ?? byId(keywordIds?.[0]);
  const fallback = showDefaultBanner ? byId(DEFAULT_PROMOTION_ID) : undefined;
  // A chosen promotion without a carousel for this direction gives way to the default, not to the
  // next id or to the keyword's promotion.
  return carouselOf(chosen, arrival) ?? carouselOf(fallback, arrival);
}
