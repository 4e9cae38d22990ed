/*
 * Lists which path opens which screen, nested by navigator, in the form that React Navigation's
 * getStateFromPath reads. getStateFromLink hands it a path that rewritePath has already brought
 * into one of these shapes. Segments arrive as text, so the parse functions turn them into the
 * booleans, lists and records that the screens take as params.
 */
import type { LinkingOptions } from '@react-navigation/native';
import type { RouteTable } from '@tarvo/core/navigation/routes';

/**
 * Anything but the exact text "true" gives false: "luggo/instructions/true/false" yields
 * isLuggoPro true and isAccountReconnect false.
 */
const parseBoolean = (segment: string) => segment === 'true';

/** A rewritten path holds "null" in the place of a missing value. */
const normalizeParamValue = (segment: string) => (segment && segment !== 'null' ? segment : undefined);

/**
 * "flightDetail?flightID=7" arrives here as "flightInfo/7/null/null/null" and gives flightId "7",
 * with the other three undefined.
 */
export const PATH_TABLE: LinkingOptions<RouteTable>['config'] = {
  screens: {
    GeneralStack: {
      screens: {
        LuggoRegisterCoordinatorScreen: {
          path: 'luggo/instructions/:isLuggoPro/:isAccountReconnect',
          parse: { isLuggoPro: parseBoolean, isAccountReconnect: parseBoolean },
        },
        LuggoCoordinatorScreen: 'ArrivalBaggageNotice',
        TransportFromToAirportScreen: 'transportFromToAirport/:activeTab',
        FlightInfoScreen: {
          path: 'flightInfo/:flightId?/:flightNO?/:flightSchedule?/:flightType?',
          parse: {
            flightId: normalizeParamValue,
            flightNO: normalizeParamValue,
            // decodeURIComponent(undefined) would return the text "undefined", so an empty text
            // takes its place and becomes undefined again at the end.
            flightSchedule: (segment) => decodeURIComponent(normalizeParamValue(segment) ?? '') || undefined,
            flightType: normalizeParamValue,
          },
        },
        FerryInfoScreen: { path: 'ferryInfo/:ferryInfo', parse: { ferryInfo: (id) => ({ id }) } },
        CoachInfoScreen: { path: 'coachInfo/:coachInfo', parse: { coachInfo: (id) => ({ id }) } },
        ShopDetailScreen: {
          path: 'shopDetail/:shopDetail',
          parse: { shopDetail: (brandId) => ({ brandId }) },
        },
        InboxMessageLazyScreen: 'inbox-message/:type/:contentId',
        AnnouncementLazyScreen: 'announcement/:announcementId',
        LuggoDetailLazyModalScreen: 'luggo/baggageArrivalStatus/:id',
        LuggoProHealthCheckLazyModalScreen: 'luggopro/healthcheck/:id',
        PublicBusScreen: 'localtransport/bus',
        ContentfulPageScreen: 'contentful/:pageId',
      },
    },
    MapStack: {
      screens: {
        MapScreen: {
          path: 'map/:poiIds',
          parse: {
            // The segment "A, B" gives ["A", "B"], while "null" gives undefined and not an empty
            // list.
            poiIds: (segment) =>
              normalizeParamValue(segment)
                ?.split(',')
                .map((id) => id.trim()),
          },
        },
      },
    },
    BottomTab: { screens: { Home: 'home', Flights: 'searchflight', ShopAndDine: 'shopndine', Me: 'me' } },
  },
};
