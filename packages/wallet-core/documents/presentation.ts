/*
 * Fetches what an airline asks for, then either records a refusal or sends the claims. A request
 * carries its address from getPresentationRequest to present, which derives the posting path from
 * it. Both endings go through record, so the activity list names the document, the airline and the
 * claims asked for.
 */
import type { AuthenticationPrompt } from '@tarvo/platform/deviceLock/types';
import { BiometricAuthentication } from '../BiometricAuthentication';
import { platformPathOf } from '../services/addresses';
import { callService } from '../services/callService';
import { errorCodeOf } from '../WalletError';
import { CredentialActivityManager } from './CredentialActivityManager';
import type { ClaimName, CredentialActivityType, Localized, TravelDocument } from './records';

export interface PresentationRequestInfo {
  address: string;
  airlineName?: Localized;
  claims: ClaimName[];
}

export async function getPresentationRequest(address: string): Promise<PresentationRequestInfo> {
  return {
    ...(await callService('platform', platformPathOf('requests', address), ({ request }) => request)),
    address,
  };
}

const record = (
  type: CredentialActivityType,
  { airlineName, claims }: PresentationRequestInfo,
  document: TravelDocument,
) =>
  CredentialActivityManager.record({
    credentialId: document.credentialInfo.credentialId,
    type,
    airlineName,
    claims,
  });

export const declineRequest = (request: PresentationRequestInfo, document: TravelDocument) =>
  record('sharingStopped', request, document);

/** The only way by which a stored claim leaves the phone: once the owner is recognised, and only those asked for. */
export async function present(
  request: PresentationRequestInfo,
  document: TravelDocument,
  prompt: AuthenticationPrompt,
) {
  // A foreign address throws here, before the owner is prompted. As this line and the prompt stand
  // outside the try, neither failure is recorded as sharingFailed.
  const path = `${platformPathOf('requests', request.address)}/presentation`;
  await BiometricAuthentication.authenticate(prompt);

  const { credentialId, proofs } = document.credentialInfo;
  // The document stores givenName, but the claim and its proof are called givenNames, so the value
  // is added under that name for the lookup below.
  const values = { ...document, givenNames: document.givenName };
  const disclosures = request.claims.map((name) => ({ name, value: values[name], proof: proofs[name] }));
  const send = () => callService('platform', path, ({ receipt }) => receipt, { credentialId, disclosures });
  try {
    // Sent once more when nobody answers: the airline may have it already, and takes the same again.
    const answer = await send().catch((error) => {
      // Other codes, such as 'offline', go straight to the outer catch without a second sending.
      if (errorCodeOf(error) !== 'failed') throw error;
      return send();
    });
    await record('dataShared', request, document);
    return answer;
  } catch (error) {
    await record('sharingFailed', request, document);
    throw error;
  }
}
