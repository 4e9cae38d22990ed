/*
 * Words the notice of a finished link: one Pro tag among those linked is enough to choose the
 * charging text for all, and a missing or empty flight number shows as a dash.
 */
import type { LuggoTag } from '@tarvo/api/records';
import { isLuggoPro } from '@tarvo/core/domains/tags/tagModel';
import type { Translate } from '@tarvo/core/language/useSprintfTranslation';

export const namesOf = (tags: LuggoTag[]) => tags.map(({ name }) => name).join(', ');

/** "Blue, Red is now linked to flight Q7101." */
export const linkedMessage = (t: Translate, tags: LuggoTag[], flightNumber?: string) =>
  t(
    tags.some(isLuggoPro)
      ? 'luggo_link_flight_charge_device_message'
      : 'luggo_link_flight_basic_tag_linked_message',
    namesOf(tags),
    flightNumber || '-',
  );
