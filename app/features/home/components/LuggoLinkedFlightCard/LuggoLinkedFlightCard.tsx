/*
 * Brings a flight together with the tag linked to it. Two queries fetch the tag and its baggage
 * history by the same id, the entry for this flight is picked out, and both feed the status text
 * and the timeline. The flight comes in as a prop, so its details can be drawn before either query
 * has answered.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { useClock } from '@tarvo/core/dates/useClock';
import { HOME_AIRPORT } from '@tarvo/core/domains/flights/flightStore';
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { baggageCardStatus } from '@tarvo/core/domains/tags/baggageCardStatus';
import {
  useLuggoGetBaggageHistoryQuery,
  useLuggoGetTagByTagIdQuery,
} from '@tarvo/core/domains/tags/tagQueries';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useIsWorthWaiting } from '@tarvo/core/startup/unlessStalled';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useFlightFacts } from '@tarvo/ui/hooks/useFlightFacts';
import { TransportDetailCard } from '@tarvo/ui/organisms/TransportDetailCard/TransportDetailCard';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { useFlightTokenBanner } from '../../../flights/components/FlightCard/useFlightTokenBanner';
import { LuggoItemImage } from '../../../tags/components/LuggoItemImage/LuggoItemImage';
import { LuggoBaggageInfo } from './LuggoBaggageInfo';
import { LuggoBaggageTimeline } from './LuggoBaggageTimeline';

interface LuggoLinkedFlightCardProps {
  flightInfo: OperatingFlightSegment;
  tagId: string;
  /**
   * Only in this form can the card be pressed, which opens the details of the tag.
   */
  isMini?: boolean;
}

/** Tells where the bag of a linked tag is. */
export function LuggoLinkedFlightCard({
  flightInfo: flight,
  tagId,
  isMini = false,
}: LuggoLinkedFlightCardProps) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const banner = useFlightTokenBanner(flight);
  const { date } = useFlightFacts(flight);
  const { airport, getAirport } = useFlightMetaUtil(flight);
  // The two queries run independently, so either answer may be there without the other, and what
  // follows copes with a missing tag or history.
  const [tagAnswer, tagQuery] = useLuggoGetTagByTagIdQuery(tagId);
  const [historyAnswer, historyQuery] = useLuggoGetBaggageHistoryQuery(tagId);
  // What is known stays in sight, and the flight does not wait long for its bag.
  const isComing = useIsWorthWaiting(tagQuery.isLoading || historyQuery.isLoading);

  const tag = tagAnswer?.tag;
  // The list can hold entries for other flights. If none matches, the timeline draws nothing.
  const history = historyAnswer?.history?.find(({ flightIdentifier }) => flightIdentifier === flight.id);
  // An arriving flight lands at the home airport, a departing one at the airport taken from the
  // flight. The city is undefined as long as that airport is not known.
  const landedCity = (flight.arrival ? getAirport(HOME_AIRPORT) : airport)?.city;
  // Handed over as a function, so the text can be worked out again as time passes, without a new
  // answer from a query.
  const status = useClock(() => baggageCardStatus(t, { flight, tag, history, landedCity }));

  function openTag() {
    // The modal takes the whole tag as its parameter, so a press before the tag has arrived does
    // nothing.
    if (tag)
      navigation.navigate('GeneralStack', { screen: 'LuggoDetailModalScreen', params: { luggo: tag } });
  }

  // The banner is spread first, so the props named after it win where both set the same one.
  return (
    <TransportDetailCard
      {...banner}
      isMini={isMini}
      hasTag
      tag={tag}
      isLoading={isComing}
      backgroundImage="luggo_ilustration/luggo_ilustration"
      date={date}
      status={{
        text: status,
        color: COLORS.softBlack,
        isBlink: false,
      }}
      carousel={
        <Typography variant="body5" style={styles.title}>
          {t('baggage_card_title')}
        </Typography>
      }
      mainContent={
        <View style={styles.row}>
          {tag && (
            <LuggoItemImage
              luggo={tag}
              width={60}
              height={60}
              hasBottomBatteryStatus
              hasCircleBatteryStatus={false}
            />
          )}
          <View style={styles.journey}>
            <LuggoBaggageInfo flight={flight} />
            <LuggoBaggageTimeline flight={flight} luggo={tag} history={history} />
          </View>
        </View>
      }
      onPress={isMini ? openTag : undefined}
    />
  );
}

/**
 * The minimum height keeps the row from collapsing while the picture and timeline are absent.
 */
const styles = StyleSheet.create({
  title: { color: COLORS.darkBlue },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c10, minHeight: 132 },
  journey: { flex: 1, gap: SPACINGS.c18 },
});
