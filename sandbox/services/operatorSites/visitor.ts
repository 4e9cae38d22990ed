/*
 * Links the store pages to the shared sign-on through cookies. `logIn` opens a session and writes
 * its tokens, `visitorOf` reads the access token back on a later request, and `logOut` clears the
 * cookies. Nothing about a visitor is kept in this module between requests.
 */
import type { LanguageCode } from '@tarvo/api/records';
import type { Context } from 'hono';
import { deleteCookie, getCookie, setCookie } from 'hono/cookie';
import { html } from 'hono/html';
import { inLanguage, isLanguage, type Translated } from '../../frame/languages';
import type { Member } from '../identity/members';
import { memberOfAccessToken, openSession } from '../identity/tokens';

/** Not `httpOnly`: the app reads them by script. */
const COOKIE_OPTIONS = { path: '/', secure: true };

const WELCOME: Translated = [
  'Welcome back, %s.',
  '%s，歡迎回來。',
  '%s，欢迎回来。',
  '%s様、おかえりなさい。',
  '%s님, 다시 오신 것을 환영합니다.',
];
const GUEST: Translated = [
  'You are browsing as a guest.',
  '你正以訪客身分瀏覽。',
  '您正以访客身份浏览。',
  'ゲストとして閲覧しています。',
  '게스트로 둘러보는 중입니다.',
];

export function logIn(context: Context, member: Member) {
  const { accessToken, refreshToken, id } = openSession(member);
  setCookie(context, 'tarvoaccesstoken', accessToken, COOKIE_OPTIONS);
  setCookie(context, 'tarvorefreshtoken', refreshToken, COOKIE_OPTIONS);
  setCookie(context, 'tarvosalesforceid', id, COOKIE_OPTIONS);
}

export function logOut(context: Context) {
  // Clears every cookie that the request carries, not just the three from `logIn`. The path must
  // match the one they were set with, or the browser keeps them.
  for (const name of Object.keys(getCookie(context))) deleteCookie(context, name, COOKIE_OPTIONS);
}

/** The first path segment is a language code, or a locale such as "zh_CN". */
function languageOf(segment: string): LanguageCode | undefined {
  if (isLanguage(segment)) return segment;
  // "zh_HK" gives "zh-Hant", as does any other "zh_" locale except "zh_CN".
  if (segment.startsWith('zh_')) return segment === 'zh_CN' ? 'zh-Hans' : 'zh-Hant';
  return segment === 'en_US' ? 'en' : undefined;
}

/** Who asked for a page, by the single sign-on cookies, and in which language. */
export function visitorOf(context: Context) {
  const segment = context.req.path.split('/')[1] ?? '';
  const lang = languageOf(segment);
  const member = memberOfAccessToken(getCookie(context, 'tarvoaccesstoken'));
  const say = (text: Translated) => inLanguage(text, lang);
  // The replacement is a function so that characters such as `$&` in a first name are inserted
  // literally, not read as a pattern.
  const greeting = member ? say(WELCOME).replace('%s', () => member.details.firstname ?? '') : say(GUEST);

  // `home` repeats the segment as it was requested, so "/zh_HK/offers" leads back to "/zh_HK"; an
  // unrecognised segment leads to "/en_US".
  return { lang, member, say, home: `/${lang ? segment : 'en_US'}`, greeting: html`<p>${greeting}</p>` };
}

export type Visitor = ReturnType<typeof visitorOf>;

export const formOf = async (context: Context) => new URLSearchParams(await context.req.text());
