import { type DateInput, inHomeZone } from '../../dates/zones';

/** "5 Mar 2024, 14:07 VMT", in every language. */
export const formatProTagTime = (time: DateInput) =>
  `${inHomeZone(time).locale('en').format('D MMM YYYY, HH:mm')} VMT`;
