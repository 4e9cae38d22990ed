import { mendAs } from '@tarvo/api/mend';
import type { AppInitConfig } from '@tarvo/api/records';
import { createJSONStorage } from '../../../storage/createJSONStorage';
import { persistedAtom } from '../../../storage/persistedAtom';

/** The remote configuration. A load replaces it whole, so a reader needs its own fall-back for any field. */
export const initConfigAtom = persistedAtom<AppInitConfig>(
  'config',
  {
    universalSearchConfig: {
      recentSearch: true,
      popularSearch: true,
      popularSearchList: {},
      categoryDisplaySequence: ['Flights', 'Transport', 'Dines', 'Shops', 'Facilities & Services'],
      chatbotRedirectionButton: true,
    },
    terminal2Config: { isTerminal2Enabled: false },
    carPark3Config: { isCarPark3Enabled: false },
    topPicksForYou: { isHidden: false },
    hotIconsIndex: [],
    monotoneConfig: { isMonotoneEnabled: false },
    isChatbotEnabled: true,
  },
  createJSONStorage(mendAs('AppInitConfig')),
);
