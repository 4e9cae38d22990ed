/*
 * Counts visits to pieces of content, starting from the past shop visits, and returns the running
 * counts.
 */
import type { ContentVisit } from '@tarvo/api/records';
import { defineService } from '../../frame/service';
import { defineState } from '../../frame/state';
import { pastShopVisits } from '../shops/pastVisits';

const visits = defineState((): ContentVisit[] => pastShopVisits());

export default defineService({
  operations: {
    contentVisitsControllerGetContentVisits: () => ({ contentVisits: visits() }),
    contentVisitsControllerPostContentVisits({ body: { type, contentId } }) {
      // Type and id identify an entry together, so the same id under another type is counted
      // separately. A first visit adds an entry with a count of 1.
      const known = visits().find((visit) => visit.type === type && visit.contentId === contentId);
      if (known) known.visitsCount += 1;
      else visits().push({ type, contentId, visitsCount: 1 });
    },
  },
});
