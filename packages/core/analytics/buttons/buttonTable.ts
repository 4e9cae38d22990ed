import { CONTENT_BUTTONS } from './content';
import { FLIGHTS_BUTTONS } from './flights';
import { GENERAL_BUTTONS } from './general';
import { HOME_BUTTONS } from './home';
import { MEMBER_BUTTONS } from './member';
import { PARKING_BUTTONS } from './parking';
import { SHOPS_BUTTONS } from './shops';
import { TAGS_BUTTONS } from './tags';
import { TRANSPORT_BUTTONS } from './transport';

/** Button name to event base. Controls that share a base are told apart by the event's parameters. */
export const BUTTON_CLICK_MAPPING = {
  ...GENERAL_BUTTONS,
  ...HOME_BUTTONS,
  ...FLIGHTS_BUTTONS,
  ...SHOPS_BUTTONS,
  ...MEMBER_BUTTONS,
  ...CONTENT_BUTTONS,
  ...TRANSPORT_BUTTONS,
  ...PARKING_BUTTONS,
  ...TAGS_BUTTONS,
};

export type ButtonName = keyof typeof BUTTON_CLICK_MAPPING;
