/*
 * Draws the member pages of the rewards site: account, profile form, point history, dollars,
 * calculator and registration. Each function takes the visitor, who supplies the language and the
 * home path, and returns finished HTML without changing the member. The routes decide who may see
 * a page and handle what its forms post.
 */
import { sumBy } from 'es-toolkit';
import { html } from 'hono/html';
import type { Translated } from '../../frame/languages';
import type { Member } from '../identity/members';
import { BONUS, POINTS_PER_DOLLAR } from '../profile/membership';
import { isoDate, pointHistory } from '../rewards/holdings';
import { PROGRAMME_TEXTS as TEXTS } from './programmeTexts';
import { page } from './rewardsPages';
import { REWARDS_TEXTS } from './rewardsTexts';
import type { Visitor } from './visitor';

/**
 * Amounts use English grouping in every language, as in 12,500, and show at most three decimals.
 */
const figure = (label: string, amount: number) =>
  html`<p>${label}: <b>${amount.toLocaleString('en')}</b></p>`;

const field = ({ say }: Visitor, label: Translated, name: string, type = 'text', value = '') =>
  html`<label>${say(label)}<input name="${name}" type="${type}" value="${value}" required /></label>`;

/**
 * The names double as text keys, keys of the details and form field names, so the code that reads
 * the posted form must use the same two. Without details, as on registration, the values are
 * undefined and field falls back to empty text.
 */
const nameFields = (visitor: Visitor, details: Member['details'] = {}) =>
  (['firstname', 'lastname'] as const).map((name) =>
    field(visitor, TEXTS[name], name, 'text', details[name]),
  );

export const accountPage = (visitor: Visitor, member: Member) =>
  page(
    visitor,
    TEXTS.account,
    html`${visitor.greeting}<p class="note">${member.id} · ${member.email}</p>
      ${figure(visitor.say(REWARDS_TEXTS.points), member.points)}
      <a class="button secondary" href="${visitor.home}/profile/transaction-history">${visitor.say(TEXTS.history)}</a>
      <a class="button secondary" href="${visitor.home}/profile/edit">${visitor.say(TEXTS.edit)}</a>`,
  );

export const editPage = (visitor: Visitor, { details }: Member) =>
  page(
    visitor,
    TEXTS.edit,
    html`<form method="post">${nameFields(visitor, details)}<button>${visitor.say(REWARDS_TEXTS.save)}</button></form>`,
  );

/**
 * The last row is worked out backwards, so that the rows always add up to the current points. With
 * 500 points and entries of +200 and -50, the entries sum to 150 and 350 is shown as brought
 * forward. A member without entries sees the full balance there.
 */
export function historyPage(visitor: Visitor, { id, points }: Member) {
  const entries = pointHistory().filter(({ memberId }) => memberId === id);
  return page(
    visitor,
    TEXTS.history,
    html`${entries.map(({ time, change }) => figure(isoDate(time).slice(0, 10), change))}
      ${figure(visitor.say(TEXTS.broughtForward), points - sumBy(entries, ({ change }) => change))}`,
  );
}

export const dollarsPage = (visitor: Visitor, { points }: Member) =>
  page(
    visitor,
    TEXTS.dollars,
    html`${figure(visitor.say(REWARDS_TEXTS.points), points)}${figure(visitor.say(TEXTS.dollars), points / POINTS_PER_DOLLAR)}`,
  );

export function calculatorPage(visitor: Visitor, member: Member, spending: number) {
  // Counts the bonuses that the planned spending would newly reach, starting from what is left
  // over since the last one. If the target were 1,000, a member at 2,900 who plans 300 has 900 +
  // 300 = 1,200, which gives one bonus. The points shown are then 300 plus one bonus outcome.
  const bonuses = Math.floor(((member.spending % BONUS.spendingTarget) + spending) / BONUS.spendingTarget);
  return page(
    visitor,
    TEXTS.calculator,
    html`<form>${field(visitor, TEXTS.spending, 'spending', 'number', String(spending))}<button>${visitor.say(TEXTS.calculate)}</button></form>
      ${figure(visitor.say(REWARDS_TEXTS.points), spending + bonuses * BONUS.outcome)}`,
  );
}

/**
 * When isTaken is false, the html helper prints nothing in place of the error.
 */
export const registerPage = (visitor: Visitor, isTaken = false) =>
  page(
    visitor,
    TEXTS.register,
    html`<form method="post">
      ${isTaken && html`<p class="error" role="alert">${visitor.say(TEXTS.taken)}</p>`}
      ${nameFields(visitor)}${field(visitor, REWARDS_TEXTS.email, 'email', 'email')}
      ${field(visitor, REWARDS_TEXTS.password, 'password', 'password')}
      <button>${visitor.say(TEXTS.register)}</button>
    </form>`,
  );
