import type { ContentVisit } from '@tarvo/api/records';
import { seededRandom } from '../../frame/random';
import { BRANDS } from './brands';

/** A brand's visits are counted under its first store. */
export const pastShopVisits = () =>
  BRANDS.flatMap(({ id, stores }) =>
    stores.slice(0, 1).map(
      ({ externalId }): ContentVisit => ({
        type: 'SHOP',
        contentId: externalId,
        visitsCount: seededRandom(`visits ${id}`).integer(0, 40),
      }),
    ),
  );
