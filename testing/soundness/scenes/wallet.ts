/*
 * Sends links to the running app and checks which wallet flow each one leads to. One link uses the
 * app's own scheme, and two come from the sandbox's airline, to import or to save a document. All
 * go through one helper, and each scene ends when the expected flow is the current route.
 */
import { simulateLink } from '@tarvo/platform/links/index.web';
import { airlineLinks } from '@tarvo/sandbox/services/wallet/links';
import type { Callee, Scenes } from '../scene';
import { happen, reach } from '../steps';

/**
 * Waits for Home first, so that the link reaches an app that has finished starting.
 */
async function follow(link: string) {
  await reach('Home');
  await happen(() => simulateLink(link));
}

/** Asked at the moment that a link arrives. */
const GATES: Callee[] = [
  'contentfulControllerFindFeatureMaintenanceById',
  'contentfulControllerFindRemoteConfigById',
  'contentfulControllerFindTermsAndConditionsById',
];

export const WALLET: Scenes = {
  'a link to the wallet': {
    uses: ['contentfulControllerFindFeatureMaintenanceById'],
    passing: GATES,
    async play() {
      await follow('tarvo://digitalWallet');
      await reach('TravelDocumentsFlow');
    },
  },
  'an airline that asks for a document': {
    uses: GATES,
    passing: GATES,
    async play() {
      await follow(airlineLinks().import);
      await reach('WalletWithoutTravelDocumentFlow');
    },
  },
  'an airline that offers a document': {
    uses: GATES,
    passing: GATES,
    async play() {
      await follow(airlineLinks().save);
      await reach('WalletNotInstalledFlow');
    },
  },
};
