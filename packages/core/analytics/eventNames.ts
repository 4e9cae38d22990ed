import { isKeyOf } from './lookUp';
import { PAGE_TRACKING_PARAMS_MAPPING, type PageName } from './pages/pageTable';

/** Event type to the suffix of the event's name. */
export const EVENT_NAME = {
  screen: 'screen',
  tap: 'tap',
  dialog: 'dialog',
  message: 'msg',
  error: 'error',
  success: 'success',
  received: 'received',
  selected: 'selected',
  noResult: 'no_result',
  queryResult: 'query_result',
  shown: 'shown',
};

export type EventType = keyof typeof EVENT_NAME;

export const eventNameOf = (base: string, eventType: EventType) => `${base}_${EVENT_NAME[eventType]}`;

/** Vets a name that was built from data, so that the caller can fall back to a fixed one. */
export function toLogPageName(name: string | undefined): PageName | undefined {
  return isKeyOf(PAGE_TRACKING_PARAMS_MAPPING, name) ? name : undefined;
}
