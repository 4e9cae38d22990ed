/*
 * Holds the reasons for which a parking request is turned down, worded in each language, and makes
 * a failure with status 400 from one of them. Callers name the reason by its key and pass the
 * language of the request.
 */
import type { LanguageCode } from '@tarvo/api/records';
import { ApiFailure } from '../../frame/envelope';
import { inLanguage, type Translated } from '../../frame/languages';

/**
 * Each entry gives English, Traditional Chinese, Simplified Chinese, Japanese and Korean, in that
 * order. Checking with satisfies keeps the keys exact, so a misspelt reason does not compile.
 */
const REFUSALS = {
  full: [
    'This car park is full for the selected period.',
    '此停車場於所選時段已滿。',
    '此停车场在所选时段已满。',
    'この駐車場は選択した期間、満車です。',
    '이 주차장은 선택한 기간에 만차입니다.',
  ],
  length: [
    'A stay must last from 3 to 30 days.',
    '泊車期須為 3 至 30 天。',
    '停车期须为 3 至 30 天。',
    '駐車期間は3日から30日までです。',
    '주차 기간은 3일에서 30일까지입니다.',
  ],
  valetLength: [
    'A valet stay must last from 1 hour to 30 days.',
    '代客泊車期須為 1 小時至 30 天。',
    '代客泊车期须为 1 小时至 30 天。',
    'お預かり期間は1時間から30日までです。',
    '발레파킹 기간은 1시간에서 30일까지입니다.',
  ],
  late: [
    'It is too late for this entry time.',
    '已過此入場時間的辦理期限。',
    '已过此入场时间的办理期限。',
    'この入場時刻の受付は終了しました。',
    '이 입차 시간은 접수가 마감되었습니다.',
  ],
  modified: [
    'This booking has already been amended.',
    '此預訂已更改過。',
    '此预订已更改过。',
    'この予約はすでに変更されています。',
    '이미 변경된 예약입니다.',
  ],
  inactive: [
    'This booking can no longer be changed.',
    '此預訂已不能更改。',
    '此预订已无法更改。',
    'この予約は変更できません。',
    '이 예약은 더 이상 변경할 수 없습니다.',
  ],
  unknown: [
    'No booking matches this reference and email.',
    '沒有與此編號及電郵相符的預訂。',
    '没有与此编号及邮箱匹配的预订。',
    '予約番号とメールアドレスに該当する予約がありません。',
    '예약 번호와 이메일에 해당하는 예약이 없습니다.',
  ],
  lapsed: [
    'The space is no longer held. Please book again.',
    '車位已不再保留，請重新預訂。',
    '车位已不再保留，请重新预订。',
    '仮予約の期限が切れました。もう一度ご予約ください。',
    '임시 예약이 만료되었습니다. 다시 예약해 주세요.',
  ],
} satisfies Record<string, Translated>;

/**
 * Only builds the failure. The caller has to throw it, or the request simply goes on.
 */
export const refusal = (reason: keyof typeof REFUSALS, lang: LanguageCode) =>
  new ApiFailure(400, inLanguage(REFUSALS[reason], lang));
