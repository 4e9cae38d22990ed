/*
 * Lists, removes and reorders the stored travel documents and asks the wallet service which are
 * revoked. Documents are matched by credential ID, and `findRevoked` only reports: removing them
 * is a separate call.
 */
import { callService } from '../services/callService';
import { CredentialActivityManager } from './CredentialActivityManager';
import { storedDocuments } from './documentStore';
import type { TravelDocument } from './records';

const idOf = (document: TravelDocument) => document.credentialInfo.credentialId;

export const TravelDocumentManager = {
  list: storedDocuments.read,

  async remove(documents: TravelDocument[]) {
    const ids = documents.map(idOf);
    await storedDocuments.update((stored) => stored.filter((document) => !ids.includes(idOf(document))));
    // Runs only after the documents are gone, so a failed removal keeps their history.
    await CredentialActivityManager.forget(ids);
  },

  /** Only sorts: documents that are not named stay, at the end. */
  saveOrder(ordered: TravelDocument[]) {
    const ids = ordered.map(idOf);
    const placeOf = (document: TravelDocument) =>
      ids.includes(idOf(document)) ? ids.indexOf(idOf(document)) : ids.length;
    // Stored A, B, C with C, A named gives the places 1, 2, 0 and so C, A, B. Unnamed documents
    // tie, and the stable sort keeps their order.
    return storedDocuments.update((stored) => [...stored].sort((a, b) => placeOf(a) - placeOf(b)));
  },

  async findRevoked() {
    const documents = await storedDocuments.read();
    if (documents.length === 0) return [];
    const body = { credentialIds: documents.map(idOf) };
    const { revoked } = await callService(
      'wallet',
      '/credentials/status',
      (schemas) => schemas.revoked,
      body,
    );
    return documents.filter((document) => revoked.includes(idOf(document)));
  },
};
