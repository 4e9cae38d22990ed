import type { ButtonName } from './buttons/buttonTable';
import type { EventType } from './eventNames';
import type { ClickName } from './itemClickTable';
import type { PageName } from './pages/pageTable';

/** The known names autocomplete. Any other is allowed too, and sends nothing. */
export type KnownOrOther<Name extends string> = Name | (string & {});

export type EventParams = Record<string, unknown>;

interface EventDetails {
  eventType?: EventType;
  eventParams?: EventParams;
}

export interface PageViewRequest {
  /** Leave it out to hold the event back until it applies. */
  pageName?: KnownOrOther<PageName>;
  firebase?: EventDetails;
}

export interface ButtonClickRequest {
  buttonName?: KnownOrOther<ButtonName>;
  firebase?: EventDetails;
}

export interface ItemClickRequest {
  firebase?: EventDetails & { clickEventName?: KnownOrOther<ClickName> };
}
