/*
 * Defines the sample members from which `members` builds its state. Their keys become the members'
 * names, which the login page's buttons and the identity controls send.
 */
import type { UserProfile } from '@tarvo/api/records';

export interface SampleMember {
  id: string;
  /**
   * Keep it in lower case: a login lower-cases the typed address before comparing.
   */
  email: string;
  phone?: string;
  details: Omit<UserProfile, 'id'>;
  tier: 'member' | 'silver' | 'gold';
  points: number;
  /** Spent towards the next bonus coupon. */
  spending: number;
  /**
   * The login page then shows a note instead of the points.
   */
  isIncomplete?: boolean;
}

export const SAMPLE_PASSWORD = 'Tarvo2026';

/**
 * `satisfies` checks each entry but keeps the literal keys, so that `SampleMemberName` is a union
 * of the three names and not just `string`.
 */
export const SAMPLE_MEMBERS = {
  mira: {
    id: 'VR80412267',
    email: 'mira.solvang@mail.example',
    phone: '61234567',
    details: {
      title: 'MS',
      firstname: 'Mira',
      lastname: 'Solvang',
      isEmailVerified: true,
      phoneCountryCode: '999_VM',
      isPhoneVerified: true,
      residenceCountryCode: 'VM',
      birthMonth: 3,
      birthYear: 1990,
      marketingDataConsent: true,
    },
    tier: 'gold',
    points: 12_480,
    spending: 3_250,
  },
  teo: {
    id: 'VR80577031',
    email: 'teo.karvany@mail.example',
    details: {
      title: 'MR',
      firstname: 'Teo',
      lastname: 'Karvany',
      isEmailVerified: true,
      marketingDataConsent: false,
    },
    tier: 'silver',
    points: 640,
    spending: 480,
  },
  ines: {
    id: 'VR80690114',
    email: 'ines.halloway@mail.example',
    details: { title: 'MISS', firstname: 'Ines', lastname: 'Halloway', isEmailVerified: false },
    tier: 'member',
    points: 0,
    spending: 0,
    isIncomplete: true,
  },
} satisfies Record<string, SampleMember>;

export type SampleMemberName = keyof typeof SAMPLE_MEMBERS;
