/*
 * Serves the wallet's two public pages, the participating airlines and the privacy promise. Each
 * handler turns the `locale` query into one of three language tags and uses it both to pick from
 * `TEXTS` and to set the language of the page layout.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { inLanguage, type Translated } from '../../frame/languages';
import { pageLayout } from '../../frame/pageLayout';
import { PARTNER_AIRLINES } from '../configuration/partnerAirlines';
import { AIRLINES } from '../flights/airlines';
import { localized } from './credentials';

/**
 * `localized` keys each text by language tag, so a result of `languageOf` indexes it directly.
 * Airline names are ordered lists instead and go through `inLanguage`.
 */
const TEXTS = {
  site: localized(['Tarvo wallet', 'Tarvo 錢包', 'Tarvo 钱包']),
  airlines: localized(['Participating airlines', '參與的航空公司', '参与的航空公司']),
  howTo: localized([
    'When you check in with one of these airlines, choose "Import from Tarvo" and approve the request on your phone.',
    '向以下航空公司辦理登記時，選擇「從 Tarvo 匯入」，然後在手機上批准要求。',
    '在以下航空公司办理值机时，选择“从 Tarvo 导入”，然后在手机上批准请求。',
  ]),
  privacy: localized(['Privacy Policy', '私隱政策', '隐私政策']),
  promise: localized([
    'Your passport is checked once and then kept only on your phone. An airline receives the details that it names, and only after you approve.',
    '你的護照只會核實一次，其後只儲存在你的手機。航空公司只會在你批准後收到其列明的資料。',
    '您的护照只会核验一次，之后仅保存在您的手机上。航空公司只会在您批准后收到其列明的信息。',
  ]),
};

/**
 * Matches by prefix, so zh-Hant-HK gives zh-Hant. A locale without a script, such as zh-TW, gets
 * English, as does a missing one.
 */
const languageOf = (locale = '') =>
  (['zh-Hant', 'zh-Hans'] as const).find((tag) => locale.startsWith(tag)) ?? 'en';

/**
 * Follows the order of `AIRLINES`, and leaves out a partner that has no entry there.
 */
const partnerNames = (): Translated[] =>
  AIRLINES.filter((airline) => PARTNER_AIRLINES.some(({ iata }) => iata === airline.iata)).map(
    ({ name }) => name,
  );

export const platformPages = new Hono()
  .get('/participating-airlines', (context) => {
    const lang = languageOf(context.req.query('locale'));
    // Each item is itself an `html` result, so the outer template inserts its tags as markup and
    // does not escape them.
    const items = partnerNames().map((name) => html`<li>${inLanguage(name, lang)}</li>`);
    return context.html(
      pageLayout(
        { site: TEXTS.site[lang], title: TEXTS.airlines[lang], lang },
        html`<p>${TEXTS.howTo[lang]}</p><ul>${items}</ul>`,
      ),
    );
  })
  .get('/privacy', (context) => {
    const lang = languageOf(context.req.query('locale'));
    return context.html(
      pageLayout(
        { site: TEXTS.site[lang], title: TEXTS.privacy[lang], lang },
        html`<p>${TEXTS.promise[lang]}</p>`,
      ),
    );
  });
