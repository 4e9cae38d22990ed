/*
 * Renders the gateway's pages in the payer's language: the card form, the issuer's check, the way
 * back to the merchant and the refusal. They only display what they are given, so the caller
 * decides on the order and its outcome before choosing a page. The card form posts back to the
 * gateway, and the issuer and leaving pages each lead on through a single link.
 */
import type { LanguageCode } from '@tarvo/api/records';
import { html } from 'hono/html';
import { inLanguage, type Translated } from '../../frame/languages';
import { pageLayout } from '../../frame/pageLayout';
import { APPROVED_CARD } from './cards';
import type { Order } from './orders';

/**
 * Every entry gives its texts in the same order of languages, English first and Korean last.
 */
const TEXTS = {
  title: ['Card payment', '信用卡付款', '信用卡付款', 'カード決済', '카드 결제'],
  order: ['Order', '訂單', '订单', '注文番号', '주문 번호'],
  amount: ['Amount', '金額', '金额', '金額', '금액'],
  card: ['Card number', '卡號', '卡号', 'カード番号', '카드 번호'],
  pay: ['Pay', '付款', '付款', '支払う', '결제'],
  decline: ['Decline', '拒絕交易', '拒绝交易', '決済を拒否', '거절'],
  cancel: ['Cancel', '取消', '取消', 'キャンセル', '취소'],
  note: [
    'This is a sandbox. No money moves; never enter a real card.',
    '這是測試環境，不會扣款。請勿輸入真實卡號。',
    '这是测试环境，不会扣款。请勿输入真实卡号。',
    'テスト環境のため請求は発生しません。実際のカード番号は入力しないでください。',
    '테스트 환경이므로 요금이 청구되지 않습니다. 실제 카드 번호를 입력하지 마세요.',
  ],
  issuer: [
    'Your bank has checked this payment',
    '發卡銀行已核實這筆付款',
    '发卡银行已核实这笔付款',
    'カード発行会社の確認が完了しました',
    '카드사 확인이 완료되었습니다',
  ],
  leaving: [
    'Returning to the merchant…',
    '正在返回商戶…',
    '正在返回商户…',
    '加盟店に戻ります…',
    '가맹점으로 돌아가는 중…',
  ],
  proceed: ['Continue', '繼續', '继续', '続ける', '계속'],
  refused: [
    'This order cannot be paid',
    '此訂單無法付款',
    '此订单无法付款',
    'この注文はお支払いできません',
    '결제할 수 없는 주문입니다',
  ],
} satisfies Record<string, Translated>;

const page = (title: Translated, lang: LanguageCode, content: ReturnType<typeof html>) =>
  pageLayout({ site: 'Velmora Card Gateway', title: inLanguage(title, lang), lang }, content);

/**
 * Each button sends its own choice along with the card field. Pay comes first because browsers
 * press the first submit button when the payer hits Enter. The approved card is already filled in,
 * so paying takes one tap.
 */
export function cardPage({ orderRef, amount }: Order, lang: LanguageCode) {
  const text = (name: keyof typeof TEXTS) => inLanguage(TEXTS[name], lang);
  return page(
    TEXTS.title,
    lang,
    html`<p>${text('order')}: <b>${orderRef}</b><br />${text('amount')}: <b>VMC $${amount}</b></p>
      <form method="post" action="/b2c2/orders/${orderRef}">
        <label>${text('card')}<input name="card" inputmode="numeric" autocomplete="off" value="${APPROVED_CARD}" /></label>
        <button name="choice" value="pay">${text('pay')}</button>
        <button name="choice" value="decline" class="secondary">${text('decline')}</button>
        <button name="choice" value="cancel" class="secondary">${text('cancel')}</button>
      </form>
      <p class="note">${text('note')}</p>`,
  );
}

/**
 * The leaving page clicks the first link in the document, so a link placed ahead of this one would
 * be followed instead.
 */
const proceedLink = (url: string, lang: LanguageCode) =>
  html`<a class="button" href="${url}">${inLanguage(TEXTS.proceed, lang)}</a>`;

/**
 * Unlike the leaving page it has no script, so it waits for the payer to press the link.
 */
export const issuerPage = (nextUrl: string, lang: LanguageCode) =>
  page(TEXTS.issuer, lang, proceedLink(nextUrl, lang));

/** Leaves by a link, not a redirect, so that the browser's web view can ask the app first. */
export const leavingPage = (nextUrl: string, lang: LanguageCode) =>
  page(
    TEXTS.leaving,
    lang,
    html`${proceedLink(nextUrl, lang)}
      <script>addEventListener('load', () => document.querySelector('a').click())</script>`,
  );

/**
 * The reason is shown as given, in the caller's wording, while only the title is translated.
 */
export const refusalPage = (reason: string, lang: LanguageCode) =>
  page(TEXTS.refused, lang, html`<p class="error">${reason}</p>`);
