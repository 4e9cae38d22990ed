/*
 * Defines sample tags in a range of states: registered, lost, free to register, owned by someone
 * else, and with different battery levels. The entries are plain data built by three small
 * helpers, one for each kind of tag, with the state spread on top. SampleTag has no field for a
 * flight link, so the name of an entry such as linked is not backed by anything in its data.
 */
import type { LuggoTagLocation } from '@tarvo/api/records';
import { SAMPLE_MEMBERS } from '../identity/sampleMembers';

const MIRA = SAMPLE_MEMBERS.mira.id;
/**
 * The address and the tags of the other guest are tied together by this one id. A transfer looks
 * up the account that holds the address and then moves the tags owned by the same id.
 */
const OTHER_PHONE = 'guest-other-phone';

/** A guest on another phone has verified this address, so asking for it leads to a transfer. */
export const OTHER_PHONE_EMAIL = 'old.phone@mail.example';

export const SAMPLE_TAG_EMAILS = { [MIRA]: SAMPLE_MEMBERS.mira.email, [OTHER_PHONE]: OTHER_PHONE_EMAIL };

/**
 * A missing optional field has a meaning in the tag's record: no owner means free to register, no
 * batteryLevel gives a null battery, and no seenAt a null location.
 */
export interface SampleTag {
  id: string;
  style: string;
  color: string;
  owner?: string;
  name?: string;
  lost?: boolean;
  batteryLevel?: number;
  seenAt?: LuggoTagLocation;
}

const AT_HOME = { name: 'QVX', lat: 14.612, long: 133.847 };
const ABROAD = { name: 'XHO', lat: 31.274, long: 148.392 };

const leisure = (id: string, color: string) => ({ id, style: 'LEISURE_TAG', color });
const business = (id: string, color: string) => ({ id, style: 'BUSINESS_TAG', color });
/**
 * Of the three helpers only this one sets a battery level, so the other kinds report none. An
 * entry can replace the style by spreading first and naming it afterwards, as
 * proSecondUnregistered does.
 */
const pro = (id: string, color: string, batteryLevel: number) => ({
  id,
  style: 'LGP_BUSINESS_TAG',
  color,
  batteryLevel,
});

/** The simulated phone's Bluetooth tags carry the same ids as the Pro tags here. */
export const SAMPLE_TAGS = {
  linked: { ...leisure('100000000001', '#C62F3B'), owner: MIRA, name: 'Weekender' },
  unlinked: { ...business('100000000002', '#13579A'), owner: MIRA, name: 'backpack' },
  lost: { ...leisure('100000000003', '#1B7F4B'), owner: MIRA, name: 'Duffel', lost: true },
  unregistered: leisure('100000000004', '#E5A416'),
  secondUnregistered: { id: '100000000005', style: 'RFID', color: '#6B3FA0' },
  foreign: { ...business('100000000006', '#1C2330'), owner: OTHER_PHONE, name: 'Old suitcase' },
  pro: { ...pro('200000000001', '#0E2A5C', 85), owner: MIRA, name: 'Trunk', seenAt: AT_HOME },
  proHalfCharged: { ...pro('200000000002', '#1668B8', 55), owner: MIRA, name: 'Carry-on' },
  proLow: { ...pro('200000000003', '#5B6472', 20), owner: MIRA, name: 'Ski bag', seenAt: ABROAD },
  proLost: { ...pro('200000000004', '#1B7F4B', 64), owner: MIRA, name: 'Golf bag', lost: true },
  proUnregistered: pro('200000000005', '#0E2A5C', 100),
  proSecondUnregistered: { ...pro('200000000006', '#C62F3B', 92), style: 'LGP_LEISURE_TAG' },
  proForeign: { ...pro('200000000007', '#1C2330', 73), owner: OTHER_PHONE, name: 'Old trunk' },
} satisfies Record<string, SampleTag>;
