/*
 * Keeps the sample members as changeable state and finds them by name or by login.
 */
import { defineState } from '../../frame/state';
import { SAMPLE_MEMBERS, SAMPLE_PASSWORD, type SampleMember } from './sampleMembers';

/** Services change these records in place: points, the password, `isIncomplete`. */
export interface Member extends SampleMember {
  name: string;
  password: string;
}

/**
 * The clone keeps later changes to points or details out of the `SAMPLE_MEMBERS` constant.
 */
export const members = defineState((): Member[] =>
  Object.entries(SAMPLE_MEMBERS).map(([name, sample]) => ({
    ...structuredClone(sample),
    name,
    password: SAMPLE_PASSWORD,
  })),
);

export function memberNamed(name: string) {
  const member = members().find((candidate) => candidate.name === name);
  if (!member) throw new Error(`There is no sample member "${name}"`);
  return member;
}

/**
 * The typed address is trimmed and lower-cased, but the password must match exactly.
 */
export const memberWithLogin = (email: string, password: string) =>
  members().find((member) => member.email === email.trim().toLowerCase() && member.password === password);
