/** What does not hold yet: rule, scene, operation, and how that fails. A line goes with the fault that it names. */
export const KNOWN_FAULTS: string[] = [
  'patient | a link to a message | inboxControllerGetMessageByTypeAndUuid | never answers',
  'patient | buying a coupon | issControllerGetMemberStoresOffer | never answers',
  'patient | collecting a gift | issControllerGetMemberRewardsHistory | never answers',
  'patient | the member’s card on iOS | userControllerGenerateMembershipCard | never answers',
  'patient | the member’s page | userControllerGenerateGoogleMembershipCard | never answers',
  'patient | the member’s page | userControllerGetProfile | never answers',
  'recovering | the start | userControllerGetEndpoints | answers 500',
  'still | the member’s card on iOS | userControllerGenerateMembershipCard | answers late',
];
