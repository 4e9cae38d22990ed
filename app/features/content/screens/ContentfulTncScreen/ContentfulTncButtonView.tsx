import { TNC_IDS } from '@tarvo/core/domains/content/ids/terms';
import { LuggoTncRevokeButton } from '../../../tags/components/LuggoTncRevokeButton';

const REVOCABLE_TERMS: string[] = [TNC_IDS.LUGGO_TERMS_AND_CONDITIONS, TNC_IDS.LUGGO_USAGE];

/** The action under a terms text. Only the tag terms have one. */
export function ContentfulTncButtonView({ id }: { id: string }) {
  return REVOCABLE_TERMS.includes(id) ? <LuggoTncRevokeButton /> : null;
}
