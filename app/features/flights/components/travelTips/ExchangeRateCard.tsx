/*
 * Shows what one unit of the origin's currency is worth in the destination's, with the time of the
 * quote. The query is made for the foreign side of the flight, and getShownRate is told the
 * direction to give the rate to display.
 */
import type { AirportCountry } from '@tarvo/api/records';
import { formatDate } from '@tarvo/core/dates/namedFormats';
import { getShownRate, useExchangeRateQuery } from '@tarvo/core/domains/flights/travelTips/exchangeRate';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TravelTipsCard } from './TravelTipsCard';
import { tipStyles } from './tipStyles';

interface ExchangeRateCardProps {
  originalCountry: AirportCountry;
  destinationCountry: AirportCountry;
  arrival: boolean;
}

/**
 * The symbol is a template: 'X %s' with 1 gives 'X 1'. Without an amount the mark is replaced by
 * nothing, leaving the symbol, and a country without a symbol gives an empty string.
 */
const inCurrencyOf = ({ currencySymbol = '' }: AirportCountry, amount?: number) =>
  currencySymbol.replace('%s', String(amount ?? ''));

export function ExchangeRateCard({ originalCountry, destinationCountry, arrival }: ExchangeRateCardProps) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  // The foreign country is the origin of an arrival and the destination of a departure.
  const query = useExchangeRateQuery((arrival ? originalCountry : destinationCountry).currencyCode);
  const quote = query.data?.data?.data?.exchangeRates;
  const rate = getShownRate(quote?.rate, arrival);
  // The time is withheld when there is no rate to show, so it never stands beside a missing
  // amount.
  const updatedAt = rate === undefined ? undefined : quote?.lastUpdatedTimestamp;

  return (
    <TravelTipsCard leftIcon="icMoneyExchange/icMoneyExchange">
      <Typography variant="baseCurrency">
        {t('currency_departure_currency_formatted', inCurrencyOf(originalCountry, 1))}
      </Typography>
      <Typography variant="header4">{inCurrencyOf(destinationCountry, rate)}</Typography>
      <Typography variant="travelTipsCurrencySourceDescription">{t('currency_source')}</Typography>
      <Typography variant="travelTipsCurrencyLastUpdated" style={tipStyles.nextBlock}>
        {t('currency_last_updated')}
      </Typography>
      <Typography variant="travelTipsCurrencyLastUpdated">
        {updatedAt && formatDate(updatedAt, 'monthDayAndTimeWithGMT8', language)}
      </Typography>
    </TravelTipsCard>
  );
}
