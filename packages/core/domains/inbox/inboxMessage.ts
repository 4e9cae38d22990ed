/*
 * Brings the records of two server lists, the inbox and the announcements, into one message shape.
 * Inbox records have their server type translated through a table, while announcements receive a
 * fixed type. Each message remembers its list, which keeps the keys of the two apart.
 */
import type { AnnouncementRecord, InboxMessageLink, InboxRecord } from '@tarvo/api/records';

export const InboxMessageType = {
  Flight: 'flight',
  Luggo: 'luggo',
  Feedback: 'feedback',
  Traffic: 'traffic',
  AirportExpress: 'airportExpress',
  Promotion: 'promotion',
  Announcement: 'announcement',
  Personal: 'personal',
  Insurance: 'insurance',
  Ungrouped: 'ungrouped',
  LuggoPro: 'luggoPro',
} as const;
export type InboxMessageType = (typeof InboxMessageType)[keyof typeof InboxMessageType];

/** A personal message or an announcement. */
export interface InboxMessage {
  id: string;
  deliveryTimestamp: number;
  /** Absent for a server type that the app does not know. */
  type?: InboxMessageType;
  title: string;
  body: string;
  read: boolean;
  links?: InboxMessageLink[];
  contentId?: string | null;
  /** The list that it came in. */
  source: 'inbox' | 'announcement';
}

/**
 * A Map finds only its own entries, so a server type such as 'constructor' is unknown here, while
 * a plain object would return an inherited member. The lookup is also case-sensitive: 'Flight'
 * finds nothing.
 */
const SERVER_TYPES = new Map<string, InboxMessageType>([
  ['flight', 'flight'],
  ['coupon', 'ungrouped'],
  ['luggo', 'luggo'],
  ['announcement', 'announcement'],
  ['alert', 'ungrouped'],
  ['traffic', 'traffic'],
  ['insurance', 'insurance'],
  ['valetparking', 'ungrouped'],
  ['account', 'ungrouped'],
  ['promotion', 'promotion'],
  ['feedback', 'feedback'],
  ['campaign', 'ungrouped'],
]);

const mapInboxMessageType = (serverType: string) => SERVER_TYPES.get(serverType);

export const isAnnouncementMessage = ({ type }: { type?: string }) => type === InboxMessageType.Announcement;

/** The two lists number their entries apart, so an id alone may name two messages. */
export const messageKey = ({ id, source }: InboxMessage) => `${source}:${id}`;

/**
 * The record is spread first so that the fields after it win: the id 42 becomes '42', and a
 * missing `read` becomes false. Without records, as before the first answer, the result is an
 * empty list.
 */
export const mapInboxMessagesToMessages = (records: InboxRecord[] = []): InboxMessage[] =>
  records.map((record) => ({
    ...record,
    id: String(record.id),
    type: mapInboxMessageType(record.type),
    read: record.read ?? false,
    source: 'inbox',
  }));

/**
 * Whatever type the record carries is replaced, so even an empty one ends up as an announcement.
 */
export const mapAnnouncementMessagesToMessages = (records: AnnouncementRecord[] = []): InboxMessage[] =>
  records.map((record) => ({
    ...record,
    id: String(record.id),
    type: InboxMessageType.Announcement,
    read: record.read ?? false,
    links: [],
    contentId: null,
    source: 'announcement',
  }));
