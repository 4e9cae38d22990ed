import type { ContentfulAdvertisement } from '@tarvo/api/records';
import { sample } from 'es-toolkit';
import { MINUTE_MS } from '../../../dates/units';
import { globalStore } from '../../../storage/globalStore';
import { persistedAtom } from '../../../storage/persistedAtom';

/** The advertisements that the user asked never to see again. */
export const crazyAdBlacklistedIdsAtom = persistedAtom<string[]>('crazyAdBlacklistedIds', []);

export const crazyAdLastSeenTimestampAtom = persistedAtom('crazyAdLastSeenTimestamp', 0);

/** One of the running advertisements at random, provided that it has a picture and the pause since the last is over. */
export function chooseDueAdvertisement(advertisements: ContentfulAdvertisement[], minutesBetween?: number) {
  const now = Date.now();
  if (typeof minutesBetween !== 'number') return undefined;
  if (now <= globalStore.get(crazyAdLastSeenTimestampAtom) + minutesBetween * MINUTE_MS) return undefined;

  const unwanted = globalStore.get(crazyAdBlacklistedIdsAtom);
  const chosen: ContentfulAdvertisement | undefined = sample(
    advertisements.filter(
      ({ id, enabled, activeFrom, activeUntil }) =>
        enabled && !unwanted.includes(id) && Date.parse(activeFrom) < now && now < Date.parse(activeUntil),
    ),
  );
  return chosen?.id && chosen.image?.url ? chosen : undefined;
}
