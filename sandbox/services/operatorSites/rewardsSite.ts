/*
 * Handles login, logout and account completion for the rewards site, and passes other paths on to
 * the programme pages. Handlers run in the order they are added, so the catch-all home page has to
 * stay last.
 */
import { Hono } from 'hono';
import { memberWithLogin } from '../identity/members';
import { programmeSite } from './programmeSite';
import { codePage, homePage, incompletePage, loginPage, noticePage, receiptPage } from './rewardsPages';
import { formOf, logIn, logOut, visitorOf } from './visitor';

/**
 * The root path has two outcomes: with a code in the query it shows the page where a login ends,
 * and otherwise next() lets it fall through to the home page.
 */
export const rewardsSite = new Hono()
  .get('/', (context, next) => (context.req.query('code') ? context.html(codePage()) : next()))
  .get('/:locale/login', (context) => context.html(loginPage(visitorOf(context))))
  .post('/:locale/login', async (context) => {
    const visitor = visitorOf(context);
    const form = await formOf(context);
    const member = memberWithLogin(form.get('email') ?? '', form.get('password') ?? '');
    // A failed login draws the form again with its error and logs nobody in.
    if (!member) return context.html(loginPage(visitor, true));
    logIn(context, member);
    return context.redirect(`${visitor.home}/`, 303);
  })
  .get('/:locale/logout', (context) => {
    logOut(context);
    return context.html(noticePage(visitorOf(context), 'loggedOut'));
  })
  .get('/:locale/receipt', (context) => context.html(receiptPage(visitorOf(context))))
  .get('/:locale/account/incomplete', (context) => context.html(incompletePage(visitorOf(context))))
  .post('/:locale/account/incomplete', async (context) => {
    const { member, home } = visitorOf(context);
    // Checked before the form is read, since there is no account to complete without a member.
    if (!member) return context.redirect(`${home}/login`, 303);
    member.phone = (await formOf(context)).get('phone') ?? '';
    member.isIncomplete = false;
    // The app logs out a member who closes the browser on the form's own address.
    return context.redirect(`${home}/account/completed`, 303);
  })
  .get('/:locale/account/completed', (context) => context.html(noticePage(visitorOf(context), 'completed')))
  .route('/:locale', programmeSite)
  .get('*', (context) => context.html(homePage(visitorOf(context))));
