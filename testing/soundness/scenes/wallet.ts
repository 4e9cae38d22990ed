import { simulateLink } from '@tarvo/platform/links/index.web';
import { airlineLinks } from '@tarvo/sandbox/services/wallet/links';
import type { Scenes } from '../scene';
import { happen, reach } from '../steps';

async function follow(link: string) {
  await reach('Home');
  await happen(() => simulateLink(link));
}

export const WALLET: Scenes = {
  'a link to the wallet': {
    uses: ['contentfulControllerFindFeatureMaintenanceById'],
    async play() {
      await follow('tarvo://digitalWallet');
      await reach('TravelDocumentsFlow');
    },
  },
  'an airline that asks for a document': {
    uses: [
      'contentfulControllerFindFeatureMaintenanceById',
      'contentfulControllerFindRemoteConfigById',
      'contentfulControllerFindTermsAndConditionsById',
    ],
    async play() {
      await follow(airlineLinks().import);
      await reach('WalletWithoutTravelDocumentFlow');
    },
  },
  'an airline that offers a document': {
    uses: [
      'contentfulControllerFindFeatureMaintenanceById',
      'contentfulControllerFindRemoteConfigById',
      'contentfulControllerFindTermsAndConditionsById',
    ],
    async play() {
      await follow(airlineLinks().save);
      await reach('WalletNotInstalledFlow');
    },
  },
};
