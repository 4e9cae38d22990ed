/*
 * Draws the general pages of the rewards site and supplies the page frame that the programme pages
 * share. A visitor carries the language, the home path, a greeting and perhaps a member, and the
 * functions turn these into HTML without changing anything. Login and account completion are forms
 * without an action, so they post back to the address that showed them.
 */
import { html } from 'hono/html';
import type { Translated } from '../../frame/languages';
import { pageLayout } from '../../frame/pageLayout';
import { picture } from '../../pictures/addresses';
import { REWARDS_TEXTS as TEXTS } from './rewardsTexts';
import type { Visitor } from './visitor';

const SITE = 'Vairo Rewards';

/**
 * Translates the title only; the content must arrive already in the visitor's language.
 */
export const page = ({ lang, say }: Visitor, title: Translated, content: ReturnType<typeof html>) =>
  pageLayout({ site: SITE, title: say(title), lang }, content);

/** Where a login ends. The app reads the code in the address and closes the page, which cannot know its visitor yet. */
export const codePage = () =>
  pageLayout({ site: SITE, title: SITE }, html`<img alt="" src="${picture('gift')}" />`);

const backLink = ({ home, say }: Visitor) =>
  html`<a class="button secondary" href="${home}/">${say(TEXTS.back)}</a>`;

/**
 * Works with or without a member: when there is none, the points line is left out and the last
 * button offers login instead of logout.
 */
export function homePage(visitor: Visitor) {
  const { member, home, say, greeting } = visitor;
  const account = member ? { path: 'logout', label: TEXTS.logOut } : { path: 'login', label: TEXTS.logIn };
  return page(
    visitor,
    TEXTS.home,
    html`<img alt="" src="${picture('gift')}" />${greeting}
      ${member && html`<p class="note">${say(TEXTS.points)}: ${member.points.toLocaleString('en')}</p>`}
      <a class="button" href="/apps/ecouponlist?offerId=welcome">${say(TEXTS.coupons)}</a>
      <a class="button secondary" href="${home}/receipt">${say(TEXTS.receipt)}</a>
      <a class="button secondary" href="${home}/${account.path}">${say(account.label)}</a>`,
  );
}

/**
 * The same page serves the first visit and the failed attempt. The error does not tell whether the
 * email or the password was wrong.
 */
export const loginPage = (visitor: Visitor, hasFailed = false) =>
  page(
    visitor,
    TEXTS.logIn,
    html`<form method="post">
      ${hasFailed && html`<p class="error" role="alert">${visitor.say(TEXTS.wrongLogin)}</p>`}
      <label>${visitor.say(TEXTS.email)}<input name="email" type="email" required /></label>
      <label>${visitor.say(TEXTS.password)}<input name="password" type="password" required /></label>
      <button>${visitor.say(TEXTS.logIn)}</button>
    </form>`,
  );

/**
 * There is no form around these inputs, so choosing a photo sends nothing. Two routes show this
 * page, one of them at the programme's earn address.
 */
export const receiptPage = (visitor: Visitor) =>
  page(
    visitor,
    TEXTS.receipt,
    html`<div class="upload">
      <label>${visitor.say(TEXTS.receiptNumber)}<input inputmode="numeric" /></label>
      <label>${visitor.say(TEXTS.photo)}<input type="file" accept="image/*" /></label>
    </div>${backLink(visitor)}`,
  );

export const incompletePage = (visitor: Visitor) =>
  page(
    visitor,
    TEXTS.incomplete,
    html`${visitor.greeting}<form method="post">
      <label>${visitor.say(TEXTS.phone)}<input name="phone" type="tel" required /></label>
      <button>${visitor.say(TEXTS.save)}</button>
    </form>`,
  );

/**
 * The notice is itself the key of its text, so a new kind needs an entry of that name.
 */
export const noticePage = (visitor: Visitor, notice: 'loggedOut' | 'completed') =>
  page(visitor, TEXTS[notice], backLink(visitor));
