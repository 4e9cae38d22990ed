/*
 * Draws the card of one tag and picks its rows by the state of its link. A linked tag shows its
 * flight once that is loaded, an unlinked one shows a prompt to start tracking, and a status row
 * follows when the status hook returns something. The card keeps no state of its own and does no
 * navigation: presses go back to the parent through the callbacks, with the tag as argument. The
 * flight it loads also decides where a retry after a failed link leads.
 */
import type { LuggoTag, OperatingFlightSegment } from '@tarvo/api/records';
import { useFlightOperatingFlightSegmentsGetInfoQuery } from '@tarvo/core/domains/flights/flightQueries';
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { isFlightStatusLuggoLinkCompatible, isTagLinked } from '@tarvo/core/domains/tags/linkStatus';
import { isLuggoPro } from '@tarvo/core/domains/tags/tagModel';
import { useLuggoStatusLine } from '@tarvo/core/domains/tags/useLuggoStatusLine';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { ShadowCard } from '@tarvo/ui/atoms/ShadowCard';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { LuggoItemActionButton } from './LuggoItemActionButton';
import { LuggoItemImage } from './LuggoItemImage/LuggoItemImage';

export interface LuggoItemProps extends ViewProps {
  luggo: LuggoTag;
  /**
   * Used here for the test ids alone: index 0 gives ids that end in "_0".
   */
  index: number;
  disabled?: boolean;
  onPress(tag: LuggoTag): void;
  onFlightNumberActionButtonPress(tag: LuggoTag): void;
  /**
   * Without this callback the city button is still drawn, but pressing it does nothing.
   */
  onFlightCityActionButtonPress?(tag: LuggoTag): void;
  onTrackBaggageActionButtonPress(tag: LuggoTag): void;
  /** Only after a failed link, to try that flight again. */
  onBaggageInformationActionButtonPress(tag: LuggoTag, flight: OperatingFlightSegment): void;
}

export function LuggoItem({
  luggo,
  index,
  disabled = false,
  onPress,
  onFlightNumberActionButtonPress,
  onFlightCityActionButtonPress,
  onTrackBaggageActionButtonPress,
  onBaggageInformationActionButtonPress,
  ...cardProps
}: LuggoItemProps) {
  const { t } = useSprintfTranslation();
  const isLinked = isTagLinked(luggo);
  const hasLinkFailed = luggo.linkedFlight?.linkStatus === 'ASSOCIATION_FAILED';
  // A failed link needs its flight too, because linkAgain checks the status of that flight. For
  // other unlinked tags no identifier is passed on, even if the record still holds a linkedFlight.
  const [payload, { isLoading }] = useFlightOperatingFlightSegmentsGetInfoQuery(
    isLinked || hasLinkFailed ? luggo.linkedFlight?.flightIdentifier : undefined,
  );
  const flight = payload?.flight;
  const { airport } = useFlightMetaUtil(flight);
  const status = useLuggoStatusLine(luggo);

  /** The same flight once more, or another one if that has gone. */
  function linkAgain() {
    // A press while the flight is still loading does nothing, since it is not yet known which way
    // to go. Once loading has ended, a missing flight or one with an incompatible status leads to
    // the general tracking callback, which gets the tag alone.
    if (flight && isFlightStatusLuggoLinkCompatible(flight.statusLabel))
      onBaggageInformationActionButtonPress(luggo, flight);
    else if (!isLoading) onTrackBaggageActionButtonPress(luggo);
  }

  const ids = TEST_IDS.LuggoTrackMyBaggagePage[isLuggoPro(luggo) ? 'luggoProItem' : 'luggoItem'];
  // Spread into the controls below so that they share one disabled state and one id scheme. An
  // element must be a key of both id sets, as the set depends on the model.
  const control = (element: keyof typeof ids) => ({ disabled, testID: `${ids[element]}_${index}` });

  // The outer Pressable lets a tap anywhere on the card open the tag. It is kept out of the
  // accessibility tree and the tab order because an accessible parent would merge the buttons
  // inside it into one element; the name repeats its onPress for those who cannot reach it. The
  // status row is drawn as a button in all cases, but reacts to a press only after a failed link.
  return (
    <ShadowCard {...cardProps}>
      <Pressable
        {...control('PRESSABLE')}
        accessible={false}
        tabIndex={-1}
        onPress={() => onPress(luggo)}
        style={[styles.row, disabled && styles.veiled]}
      >
        <LuggoItemImage luggo={luggo} />
        <View style={styles.texts}>
          <Touchable {...control('NAME')} onPress={() => onPress(luggo)}>
            <Typography variant="luggoItemViewName" style={disabled && styles.disabledName}>
              {luggo.name}
            </Typography>
          </Touchable>
          {isLinked && flight && (
            <View style={styles.flight}>
              <LuggoItemActionButton
                {...control('FLIGHT_NUMBER_BUTTON')}
                leftIcon="ic_flight_right/ic_flight_right"
                text={flight.operatingAirlineFlightNumber}
                onPress={() => onFlightNumberActionButtonPress(luggo)}
                style={styles.flightNumber}
              />
              {airport && (
                <LuggoItemActionButton
                  {...control('FLIGHT_CITY_BUTTON')}
                  text={t(
                    flight.arrival ? 'luggo_center_item_flight_from' : 'luggo_center_item_flight_to',
                    airport.city ?? '',
                  )}
                  onPress={() => onFlightCityActionButtonPress?.(luggo)}
                />
              )}
            </View>
          )}
          {!isLinked && (
            <LuggoItemActionButton
              {...control('TRACK_BAGGAGE_BUTTON')}
              leftIcon="icTag/icTag"
              text={t('luggo_center_click_here_to_track_bag')}
              underline
              onPress={() => onTrackBaggageActionButtonPress(luggo)}
            />
          )}
          {status && (
            <LuggoItemActionButton
              {...control('BAGGAGE_INFORMATION_BUTTON')}
              leftIcon="icTag/icTag"
              leftIconTintColor={status.isFailure ? COLORS.red : undefined}
              text={t(status.textKey)}
              textColor={status.isFailure ? 'red' : 'darkBlue'}
              rightIcon={hasLinkFailed ? 'red_retry/red_retry' : undefined}
              onPress={() => hasLinkFailed && linkAgain()}
            />
          )}
        </View>
      </Pressable>
    </ShadowCard>
  );
}

/**
 * Action buttons shrink by default. The flight number opts out with flexShrink 0, so in a narrow
 * row the city text is the one that gets cut.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c16,
    padding: SPACINGS.c16,
    borderRadius: 8,
  },
  veiled: { backgroundColor: COLORS.lightGray05 },
  texts: { flex: 1, alignItems: 'flex-start', gap: SPACINGS.c08 },
  disabledName: { color: COLORS.luggoProSoftGray },
  flight: { flexDirection: 'row', gap: SPACINGS.c08, maxWidth: '100%' },
  flightNumber: { flexShrink: 0 },
});
