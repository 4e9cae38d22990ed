/*
 * Routes the programme's pages, which the rewards site mounts below a locale. Pages about a member
 * go through one wrapper that sends others to the login, while registration, receipts and articles
 * are open to all visitors. Forms that succeed end in a 303 redirect, so the browser fetches the
 * next page with GET and a reload does not post again.
 */
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { picture } from '../../pictures/addresses';
import { type Member, members } from '../identity/members';
import {
  accountPage,
  calculatorPage,
  dollarsPage,
  editPage,
  historyPage,
  registerPage,
} from './programmePages';
import { ARTICLES } from './programmeTexts';
import { page, receiptPage } from './rewardsPages';
import { formOf, logIn, type Visitor, visitorOf } from './visitor';

const FIRST_NEW_NUMBER = 81_000_000;

/**
 * Turns a drawing function into a route handler. The visitor is looked up on each request, and
 * draw runs only with a member, so the page functions need no check of their own.
 */
const forMembers =
  (draw: (visitor: Visitor, member: Member, context: Context) => ReturnType<typeof html>) =>
  (context: Context) => {
    const visitor = visitorOf(context);
    return visitor.member
      ? context.html(draw(visitor, visitor.member, context))
      : context.redirect(`${visitor.home}/login`, 303);
  };

const namesIn = (form: URLSearchParams) => ({
  firstname: form.get('firstname') ?? '',
  lastname: form.get('lastname') ?? '',
});

/** The pages of the rewards site that the app's member screens open. */
export const programmeSite = new Hono()
  .get('/earn', (context) => context.html(receiptPage(visitorOf(context))))
  .get('/profile/personal-info', forMembers(accountPage))
  .get('/profile/transaction-history', forMembers(historyPage))
  .get('/profile/calculator', forMembers(dollarsPage))
  .get(
    '/profile/acc-campaign-calculator',
    forMembers((visitor, member, { req }) =>
      calculatorPage(visitor, member, Number(req.query('spending')) || 0),
    ),
  )
  .get('/profile/edit', forMembers(editPage))
  .post('/profile/edit', async (context) => {
    const { member, home } = visitorOf(context);
    // Only the two names are overwritten; other details stay. Without a member nothing is saved,
    // and the redirect below ends at the login through forMembers.
    if (member) Object.assign(member.details, namesIn(await formOf(context)));
    return context.redirect(`${home}/profile/personal-info`, 303);
  })
  .get('/account/register/mobile', (context) => context.html(registerPage(visitorOf(context))))
  .post('/account/register/mobile', async (context) => {
    const visitor = visitorOf(context);
    const form = await formOf(context);
    // The trimmed, lower-case form is both compared and stored, so differences in capitals or
    // outer spaces do not make a second account.
    const email = form.get('email')?.trim().toLowerCase() ?? '';
    if (members().some((member) => member.email === email)) return context.html(registerPage(visitor, true));
    // With 3 members the next id is VR81000003. Ids stay distinct as long as the list only grows.
    const id = `VR${FIRST_NEW_NUMBER + members().length}`;
    const member: Member = {
      id,
      name: id,
      email,
      password: form.get('password') ?? '',
      details: namesIn(form),
      tier: 'member',
      points: 0,
      spending: 0,
    };
    members().push(member);
    logIn(context, member);
    return context.redirect(`${visitor.home}/profile/personal-info`, 303);
  });

// The keys are route patterns, so "campaigns/:id" shows the same article for any campaign.
// Mounting copies the routes known at that moment, so they have to be added here, while the module
// loads.
for (const [path, [subject, title, text]] of Object.entries(ARTICLES)) {
  programmeSite.get(`/${path}`, (context) => {
    const visitor = visitorOf(context);
    return context.html(
      page(visitor, title, html`<img alt="" src="${picture(subject)}" /><p>${visitor.say(text)}</p>`),
    );
  });
}
