/*
 * Issues the sandbox's passport credentials, signs their claims and draws the card behind them.
 * `issue` gives each credential a random id, notes it in `registry` and has `proofOf` sign every
 * claim separately, which lets a verifier check one claim without seeing the others. Checking
 * means computing the proof again from the same id, name and value, so all three must reach the
 * verifier unchanged. Sharing the key and that input is enough to verify; the registry serves
 * revocation.
 */
import { createHmac, randomUUID } from 'node:crypto';
import { settings } from '@tarvo/settings';
import { now } from '../../frame/clock';
import { siteOrigin } from '../../frame/sites';
import { defineState } from '../../frame/state';
import { drawSubject, type Subject, svg } from '../../pictures/subject';

export type Claims = Record<string, string>;

/** A text in the wallet's three languages. */
export const localized = ([en = '', zhHant = '', zhHans = '']: readonly string[]) => ({
  en,
  'zh-Hant': zhHant,
  'zh-Hans': zhHans,
});

export const HOME_ISSUER = 'VLM';

/**
 * `Partial` makes the compiler treat a lookup as possibly undefined, and both functions below
 * answer undefined for a code that is not listed. A new issuer needs an entry here before it can
 * get credentials or artwork.
 */
export const ISSUERS: Partial<Record<string, { name: string[]; color: string; emblem: Subject }>> = {
  VLM: { name: ['Velmora', '維爾莫拉', '维尔莫拉'], color: '#13579A', emblem: 'sailboat' },
  NRL: { name: ['Norland', '諾蘭', '诺兰'], color: '#176B41', emblem: 'mountain-snow' },
  SDR: { name: ['Sundara', '桑達拉', '桑达拉'], color: '#8F2430', emblem: 'sun' },
};

/**
 * An id stays in `issued` after it is revoked; validity depends on `revoked` alone.
 */
export const registry = defineState(() => ({ issued: new Set<string>(), revoked: new Set<string>() }));

/** Needs no state, so a document stays good when the sandbox is started again. */
export const proofOf = (credentialId: string, name: string, value: string) =>
  createHmac('sha256', settings.wallet.apiConfig.walletApiKey)
    .update(JSON.stringify([credentialId, name, value]))
    .digest('base64url');

export function issue(claims: Claims) {
  const issuer = ISSUERS[claims.issuerCode ?? ''];
  if (!issuer) return undefined;
  const credentialId = randomUUID();
  registry().issued.add(credentialId);
  return {
    credentialId,
    issuedAt: now(),
    claims,
    proofs: Object.fromEntries(
      Object.entries(claims).map(([name, value]) => [name, proofOf(credentialId, name, value)]),
    ),
    display: {
      svgUri: `${siteOrigin('wallet')}/artwork/${claims.issuerCode}`,
      backgroundColor: issuer.color,
      name: localized(['Passport', '護照', '护照']),
      description: localized(['Digital travel document', '數碼旅行證件', '数字旅行证件']),
      country: localized(issuer.name),
    },
  };
}

/** The card's background. The wallet writes the texts over it. */
export function cardArtwork(issuerCode: string) {
  const issuer = ISSUERS[issuerCode];
  if (!issuer) return undefined;
  // Four copies of one curve, starting at heights 120, 134, 148 and 162.
  const waves = [0, 14, 28, 42].map(
    (drop) =>
      `<path d="M0 ${120 + drop}q85-50 170-6t170-22" fill="none" stroke="#fff" stroke-opacity=".12"/>`,
  );
  // The emblem and the circle behind it share the centre 262,136, so they have to be moved
  // together.
  return svg(
    340,
    214,
    `<path d="M0 0h340v214H0z" fill="${issuer.color}"/>${waves.join('')}
    <circle cx="262" cy="136" r="54" fill="#fff" fill-opacity=".08" stroke="#FFC23C" stroke-opacity=".7"/>
    ${drawSubject(issuer.emblem, { x: 262, y: 136, size: 62, ink: '#FFC23C', weight: 1.2 })}
    <g fill="none" stroke="#FFC23C" stroke-width="2"><rect x="286" y="24" width="32" height="20" rx="3"/><circle cx="302" cy="34" r="5"/><path d="M286 34h11m10 0h11"/></g>`,
  );
}
