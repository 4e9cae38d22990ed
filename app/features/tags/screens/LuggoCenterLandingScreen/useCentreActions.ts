/*
 * Gathers what a press on the landing screen does: leave a line in the log, report the tap to
 * analytics where there is an event for it, and navigate. The row and add button handlers come as
 * one object that fits the props of the list, while goBack and openHowTo serve the header and the
 * link at the top. Nothing is stored here; the row handlers work from the tag that they are given.
 */
import type { LuggoTag } from '@tarvo/api/records';
import {
  FIREBASE_SCREEN_NAME_MAPPING,
  LUGGO_PRO_BUTTON_NAME_MAPPING,
} from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import type { LuggoListHandlers } from './LuggoListSection';
import { logCentreAction } from './logCentreAction';

const { ADD_LUGGO_BUTTON_NAME, LINK_FLIGHT_BUTTON_NAME } = LUGGO_PRO_BUTTON_NAME_MAPPING;

/**
 * A tag named Red with id 1 reads "Red" (1).
 */
const describe = ({ name, id }: LuggoTag) => `"${name}" (${id})`;

export function useCentreActions() {
  const navigation = useTypedNavigation();
  const logTap = useLogTap();
  // Events sent through this one are set up with the screen name; those through logTap are not.
  const logNamedTap = useLogTap({ screen_name: FIREBASE_SCREEN_NAME_MAPPING.luggoCenterScreen });

  const listHandlers: LuggoListHandlers = {
    onAddButtonPress() {
      logCentreAction('Pressed "Add Luggo" button');
      logNamedTap('luggoCenterLuggoAddTagButtonTap', { button_name: ADD_LUGGO_BUTTON_NAME });
      logTap('luggoGetALuggoTap');
      navigation.navigate('LuggoRegisterCoordinatorScreen', { isLuggoPro: false });
    },
    onItemPress(luggo) {
      logCentreAction(`Pressed Luggo item ${describe(luggo)}`);
      logTap('luggoCardTap', { tagid: luggo.id });
      navigation.navigate('LuggoDetailScreen', { luggo });
    },
    // The press is logged even when the tag has no flight identifier, but then nothing is reported
    // and no screen opens.
    onItemFlightNumberActionButtonPress(luggo) {
      logCentreAction(`Pressed flight number button on Luggo item ${describe(luggo)}`);
      const flightId = luggo.linkedFlight?.flightIdentifier;
      if (!flightId) return;
      logNamedTap('luggoProLinkFlightLinkFlightForTagIdTap', {
        tag_id: luggo.id,
        link_name: LINK_FLIGHT_BUTTON_NAME,
      });
      navigation.navigate('FlightInfoScreen', { flightId });
    },
    onItemTrackBaggageActionButtonPress({ id }) {
      logCentreAction('Pressed "Track Baggage" button');
      logNamedTap('luggoProLinkFlightLinkFlightButtonTap', { button_name: LINK_FLIGHT_BUTTON_NAME });
      navigation.navigate('LuggoTrackBaggageScreen', { preselectedLuggoId: id });
    },
    // No linked flight leaves viaAirport undefined; the rest still goes along.
    onItemBaggageInformationActionButtonPress({ id, linkedFlight }, flightInfo) {
      logCentreAction('Pressed baggage information button');
      navigation.navigate('LuggoTrackBaggageScreen', {
        preselectedLuggoId: id,
        flightInfo,
        viaAirport: linkedFlight?.viaAirport,
      });
    },
  };

  return {
    listHandlers,
    goBack() {
      logTap('luggoScreenCloseTap');
      navigation.goBack();
    },
    openHowTo() {
      logCentreAction('Pressed "How to get and use Luggo" button');
      navigation.navigate('LuggoTrackMyBaggageScreen');
    },
  };
}
