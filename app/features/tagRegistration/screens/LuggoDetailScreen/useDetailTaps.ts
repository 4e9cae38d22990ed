/*
 * Maps each control of the detail page to the analytics events for its tap, and gives the screen
 * one function that logs by control name. The tag's model decides between the Pro event, with
 * screen and link names, and the simpler basic event.
 */
import type { LuggoTag } from '@tarvo/api/records';
import type { ButtonName } from '@tarvo/core/analytics/buttons/buttonTable';
import {
  FIREBASE_SCREEN_NAME_MAPPING,
  LUGGO_DETAIL_LINK_NAME_MAPPING,
} from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { isLuggoPro } from '@tarvo/core/domains/tags/tagModel';

interface ControlTaps {
  pro: ButtonName;
  link: keyof typeof LUGGO_DETAIL_LINK_NAME_MAPPING;
  /** Absent where a basic tag reports nothing. */
  basic?: ButtonName;
}

/**
 * Using satisfies checks each entry yet keeps the exact keys, from which LogControl takes the
 * control names it accepts.
 */
const TAPS = {
  track: { pro: 'luggoProDetailLinkToFlightLinkTap', link: 'LINK_TO_FLIGHT' },
  untrack: { pro: 'luggoProDetailUnlinkFlightLinkTap', link: 'UNTRACK_FLIGHT' },
  healthCheck: { pro: 'luggoProDetailHealthCheckLinkTap', link: 'HEALTH_CHECK' },
  reportLost: {
    pro: 'luggoProDetailReportLostLinkTap',
    link: 'REPORT_LOST_TAG',
    basic: 'luggoDetailReportLostTap',
  },
  unregister: {
    pro: 'luggoProDetailUnregisterTagLinkTap',
    link: 'UNREGISTER_TAG',
    basic: 'luggoDetailDetailUnregisterTap',
  },
  rename: { pro: 'luggoProDetailRenameLinkTap', link: 'RENAME_TAG', basic: 'luggoDetailDetailScreenEditTap' },
  info: { pro: 'luggoProDetailInfoLinkTap', link: 'INFO', basic: 'luggoDetailDetailScreenInfoTap' },
  filter: { pro: 'luggoProDetailBaggageArrivalStatusLinkTap', link: 'BAGGAGE_ARRIVAL_STATUS' },
} satisfies Record<string, ControlTaps>;

export type LogControl = (control: keyof typeof TAPS) => void;

export function useDetailTaps(tag: LuggoTag): LogControl {
  const logTap = useLogTap();
  return (control) => {
    // The wider ControlTaps type lets basic be read from entries that lack it. For a basic tag,
    // 'rename' sends luggoDetailDetailScreenEditTap, 'track' sends the Pro event, and 'filter'
    // sends nothing.
    const { pro, link, basic }: ControlTaps = TAPS[control];
    // Tracking is reported under the Pro name for both models.
    if (isLuggoPro(tag) || control === 'track')
      logTap(pro, {
        tag_id: tag.id,
        screen_name: FIREBASE_SCREEN_NAME_MAPPING.luggoProDetailScreen,
        link_name: LUGGO_DETAIL_LINK_NAME_MAPPING[link],
      });
    else if (basic) logTap(basic, { tagid: tag.id });
  };
}
