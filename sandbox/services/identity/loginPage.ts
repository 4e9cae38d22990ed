/*
 * Builds the login page as one HTML string, in the language that the login hint asks for. It holds
 * two forms that post to the page's own address: one with email and password, and one with a
 * button for each sample member.
 */
import { html, raw } from 'hono/html';
import { loginTexts } from './loginTexts';
import { type Member, members } from './members';

/**
 * The negative margin of `main` lifts the login card 32px over the header, whose 56px bottom
 * padding keeps the lead text clear of it. The `.samples` rules undo parts of the general `form`
 * and `button` rules.
 */
const STYLE = `
  * { box-sizing: border-box; }
  body { margin: 0; background: #F3F5F9; color: #1C2330; font: 15px/1.4 Roboto, system-ui, sans-serif; }
  header { padding: 28px 24px 56px; background: linear-gradient(160deg, #0E2A5C, #13579A); color: #fff; }
  header div { display: flex; align-items: center; gap: 10px; font-size: 17px; font-weight: 700; }
  h1 { margin: 22px 0 6px; font-size: 26px; }
  header p { margin: 0; color: #E6E9EF; }
  main { max-width: 440px; margin: -32px auto 0; padding: 0 16px 24px; }
  form { padding: 20px; border-radius: 16px; background: #fff; box-shadow: 0 4px 16px #0E2A5C1F; }
  label { display: block; margin-bottom: 14px; color: #5B6472; font-size: 13px; font-weight: 500; }
  input { width: 100%; margin-top: 6px; padding: 12px; border: 1px solid #8A93A3; border-radius: 10px; font: inherit; font-size: 16px; }
  button { width: 100%; border: 0; color: inherit; font: inherit; cursor: pointer; }
  .submit { margin-top: 4px; padding: 13px; border-radius: 24px; background: #FFC23C; font-size: 16px; font-weight: 700; }
  [role=alert] { margin: 0 0 14px; color: #C62F3B; }
  h2 { margin: 22px 4px 10px; color: #5B6472; font-size: 13px; font-weight: 500; }
  .samples { padding: 0 16px; box-shadow: none; }
  .samples button { display: flex; justify-content: space-between; gap: 12px; padding: 14px 0; background: none; }
  .samples button + button { border-top: 1px solid #E6E9EF; }
  .samples b { color: #13579A; }
  .samples span { color: #5B6472; }`;

/**
 * Hidden from screen readers, because the name stands next to it as text.
 */
const LOGO = `<svg width="32" height="32" viewBox="0 0 32 32" aria-hidden="true"><circle cx="16" cy="16" r="16" fill="#FFC23C"/>
  <path d="M16 6l2.8 7.2L26 16l-7.2 2.8L16 26l-2.8-7.2L6 16l7.2-2.8z" fill="#0E2A5C"/></svg>`;

/** With `refusedEmail`, the page says that this login was wrong. */
export function loginPage(loginHint?: string, refusedEmail?: string) {
  const texts = loginTexts(loginHint);
  // A browser sends the name and value of the pressed button only, so this form posts
  // `member=mira`, for example. Points are read on each rendering and grouped in the English way
  // in every language: 12480 shows as "12,480".
  const sampleButton = ({ name, details, points, isIncomplete }: Member) =>
    html`<button name="member" value="${name}"><b>${details.firstname} ${details.lastname}</b>
      <span>${isIncomplete ? texts.incomplete : `${points.toLocaleString('en')} ${texts.points}`}</span></button>`;

  // The `html` tag escapes the values put into it, such as the refused email, and prints nothing
  // for `false` or `undefined`. `raw` skips the escaping, so keep it to constants like the style
  // and logo. The samples need a form of their own, or the `required` fields would block their
  // buttons.
  return html`<!doctype html>
    <html lang="${texts.lang}">
      <meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
      <title>Vairo Rewards</title><style>${raw(STYLE)}</style>
      <header><div>${raw(LOGO)}Vairo Rewards</div><h1>${texts.title}</h1><p>${texts.lead}</p></header>
      <main>
        <form method="post">
          ${refusedEmail !== undefined && html`<p role="alert">${texts.refused}</p>`}
          <label>${texts.email}<input name="email" type="email" autocomplete="username" value="${refusedEmail}" required></label>
          <label>${texts.password}<input name="password" type="password" autocomplete="current-password" required></label>
          <button class="submit">${texts.logIn}</button>
        </form>
        <h2>${texts.samples}</h2>
        <form method="post" class="samples">${members().map(sampleButton)}</form>
      </main>
    </html>`;
}
