/*
 * Answers a request for terms by id with a Markdown text and the date from which it applies. An
 * outline lists the clauses of a page in order, and markdownOf turns it into text in the language
 * asked for. Several ids share an outline and so show the same words. The revise control changes
 * only the date that is reported, never the wording.
 */
import type { LanguageCode } from '@tarvo/api/records';
import { Hono } from 'hono';
import { z } from 'zod';
import { ApiFailure, envelope } from '../../frame/envelope';
import { inLanguage } from '../../frame/languages';
import { defineService } from '../../frame/service';
import { defineState } from '../../frame/state';
import { CLAUSES } from './clauses';

type Outline = (keyof typeof CLAUSES)[];

/**
 * Reported for an id until the revise control sets another date for it.
 */
const FIRST_VERSION = '2025-03-01';

const COLLECTION_STATEMENT: Outline = ['collection', 'purpose', 'rights'];
const PRIVACY_POLICY: Outline = [...COLLECTION_STATEMENT, 'changes'];
/**
 * Wraps the clauses of a subject in the common opening and closing ones: termsAbout('payment')
 * gives agreement, payment, liability, changes.
 */
const termsAbout = (...own: Outline): Outline => ['agreement', ...own, 'liability', 'changes'];

/**
 * Ids are matched exactly, including the slash or '&' that some contain. Similar ids can differ in
 * content: the insurance id with a slash has two clauses, while the one starting with
 * insurance_faq adds payment.
 */
const OUTLINES = new Map<string, Outline>([
  [
    'tc_main',
    termsAbout('fairUse', 'flights', 'account', 'payment', 'tag', 'wallet', ...COLLECTION_STATEMENT),
  ],
  ['tc_privacypolicy', PRIVACY_POLICY],
  ['tc_parking', termsAbout('booking', 'payment', 'carPark')],
  ['tc_parking_conditionofuse', ['carPark', 'liability']],
  ['tc_parking_pics', COLLECTION_STATEMENT],
  ['tc_parking_payment', termsAbout('payment')],
  ['tc_parking_payment_pics', COLLECTION_STATEMENT],
  ['tc_member', termsAbout('account', 'fairUse')],
  ['tc_member_privacypolicy', PRIVACY_POLICY],
  ['tc_member_data_collection', COLLECTION_STATEMENT],
  ['tc_luggo', termsAbout('tag', 'flights')],
  ['tc_luggo_useof', ['tag', 'fairUse']],
  ['tc_pics', COLLECTION_STATEMENT],
  ['insurance/flight_delay_insurance', ['cover', 'claim']],
  ['insurance_faq_flight_delay_insurance', ['cover', 'claim', 'payment']],
  ['insurance_flight_delay_tnc', termsAbout('cover', 'claim')],
  ['insurance_flight_delay_disclaimer', ['flights', 'liability']],
  ['insurance_flight_delay_privacy_policy', PRIVACY_POLICY],
  ['tc_main1', termsAbout('wallet', ...COLLECTION_STATEMENT)],
  ['T&C_DW', ['wallet']],
]);

/** The dates of the terms that were revised since the sandbox started. */
const revisions = defineState(() => new Map<string, string>());

const markdownOf = (outline: Outline, lang?: LanguageCode) =>
  outline
    .map((name, index) => {
      const [heading, text] = CLAUSES[name];
      // A single clause is small print under a button, and needs no heading.
      if (outline.length === 1) return inLanguage(text, lang);
      // The index starts at 0, so the first heading reads '### 1.'. Numbers come from the place in
      // the outline, which means the same clause can be 2 on one page and 5 on another.
      return `### ${index + 1}. ${inLanguage(heading, lang)}\n\n${inLanguage(text, lang)}`;
    })
    .join('\n\n');

/**
 * Without an id the main terms are revised. An id that has no outline fails the parse, so no date
 * is stored for terms that cannot be requested.
 */
const Revision = z.object({ id: z.enum([...OUTLINES.keys()]).default('tc_main'), activeSince: z.iso.date() });

export default defineService({
  operations: {
    contentfulControllerFindTermsAndConditionsById({ query: { id, lang } }) {
      const outline = OUTLINES.get(id);
      if (!outline) throw new ApiFailure(404, 'There are no terms with this id');
      return { body: markdownOf(outline, lang), activeSince: revisions().get(id) ?? FIRST_VERSION };
    },
  },
  controls: new Hono().post('/revise', async ({ req }) => {
    const { id, activeSince } = Revision.parse(await req.json());
    revisions().set(id, activeSince);
    return envelope(200);
  }),
});
