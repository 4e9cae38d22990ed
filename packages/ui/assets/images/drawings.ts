import { drawing, icon, picture } from './accessors';

/** The keys whose accessor gives a component, which takes a `color`. */
export const DRAWINGS = {
  'battery/battery': drawing(picture(34, 16, () => require('./symbols/battery.svg'))),
  'cardBaggage/cardBaggage': drawing(icon(40, () => require('./icons/luggage-in-34.svg'))),
  'icCopy/icCopy': drawing(icon(20, () => require('./icons/copy.svg'))),
  'Insurance/icAutoClaim/Auto_Claim': drawing(icon(30, () => require('./icons/badge-check.svg'))),
  'Insurance/icFAQ/FAQ': drawing(icon(30, () => require('./icons/circle-question-mark-in-30.svg'))),
  'Insurance/icPlane/Plane': drawing(icon(24, () => require('./icons/plane-blue.svg'))),
  'Insurance/icReceiveMoney/Receive_Money': drawing(icon(30, () => require('./icons/hand-coins.svg'))),
  'luggo/luggo': drawing(picture(40, 60, () => require('./symbols/tag-business.svg'))),
  'LuggoPro/luggoPro': drawing(picture(40, 60, () => require('./symbols/tag-pro.svg'))),
};
