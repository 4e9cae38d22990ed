/*
 * Holds the wording of the programme pages and the articles that become pages of their own. Page
 * texts are looked up by key, whereas each article is keyed by its path and lists a picture
 * subject, a title and a text. Adding an article is enough to create its route, because the site
 * loops over all of them. A path may contain a route parameter.
 */
import type { Translated } from '../../frame/languages';
import type { Subject } from '../../pictures/subject';

/**
 * The keys firstname and lastname are also the form field names and the keys in a member's
 * details, so renaming one here means changing the forms and their reading too. The others only
 * label pages, fields and buttons. Each list keeps the order English, traditional Chinese,
 * simplified Chinese, Japanese, Korean, and satisfies checks it without widening the keys.
 */
export const PROGRAMME_TEXTS = {
  account: ['My account', '我的帳戶', '我的账户', 'マイアカウント', '내 계정'],
  edit: ['Edit your profile', '編輯個人資料', '编辑个人资料', 'プロフィールの編集', '프로필 수정'],
  history: ['Point history', '積分紀錄', '积分记录', 'ポイント履歴', '포인트 내역'],
  broughtForward: ['Brought forward', '承前結餘', '上期结余', '繰越', '이월'],
  dollars: ['Your ZUMO Dollars', '你的 ZUMO 獎賞錢', '您的 ZUMO 奖励金', 'ZUMO ドル残高', '내 ZUMO 달러'],
  calculator: ['Rewards calculator', '獎賞計算機', '奖励计算器', '特典シミュレーター', '리워드 계산기'],
  spending: ['Planned spending', '預計消費', '预计消费', 'ご利用予定額', '예상 사용 금액'],
  calculate: ['Calculate', '計算', '计算', '計算する', '계산'],
  register: [
    'Join Vairo Rewards',
    '加入 Vairo Rewards',
    '加入 Vairo Rewards',
    'Vairo Rewardsに入会',
    'Vairo Rewards 가입',
  ],
  taken: [
    'This email is already registered.',
    '此電郵已被登記。',
    '此邮箱已被注册。',
    'このメールアドレスは登録済みです。',
    '이미 가입된 이메일입니다.',
  ],
  firstname: ['First name', '名字', '名', '名', '이름'],
  lastname: ['Last name', '姓氏', '姓', '姓', '성'],
} satisfies Record<string, Translated>;

/** By their path. */
export const ARTICLES: Record<string, [subject: Subject, title: Translated, text: Translated]> = {
  'offers/year-round-privileges': [
    'crown',
    ['Year-round privileges', '全年禮遇', '全年礼遇', '通年の会員優待', '연중 회원 혜택'],
    [
      'Show your membership card for 10% off at airport restaurants and an hour of free parking.',
      '出示會員卡即享機場食肆九折優惠及一小時免費泊車。',
      '出示会员卡即享机场餐厅九折优惠及一小时免费停车。',
      '会員カードのご提示で、空港内レストランが10%割引、駐車場が1時間無料になります。',
      '멤버십 카드를 제시하면 공항 레스토랑 10% 할인과 1시간 무료 주차 혜택을 드립니다.',
    ],
  ],
  'campaigns/:id': [
    'scan-qr-code',
    ['Scan to earn', '掃描即賺', '扫码即赚', 'スキャンして貯める', '스캔하고 적립'],
    [
      'Scan the code on your receipt within 14 days, and earn a point for every dollar.',
      '於 14 天內掃描收據上的二維碼，每消費一元即賺一積分。',
      '在 14 天内扫描收据上的二维码，每消费一元即赚一积分。',
      '14日以内にレシートのコードを読み取ると、1ドルにつき1ポイント貯まります。',
      '14일 이내에 영수증의 코드를 스캔하면 1달러당 1포인트가 적립됩니다.',
    ],
  ],
  'contact-us': [
    'concierge-bell',
    ['Contact us', '聯絡我們', '联系我们', 'お問い合わせ', '문의하기'],
    [
      'The concierge in Terminal 1, Level 6 is open daily from 07:00 to 23:00. Or write to rewards@tarvo.example.',
      '禮賓部位於一號客運大樓六樓，每日 07:00 至 23:00 開放，亦可電郵至 rewards@tarvo.example。',
      '礼宾台位于一号客运大楼六层，每日 07:00 至 23:00 开放，也可发邮件至 rewards@tarvo.example。',
      '第1ターミナル6階のコンシェルジュ（毎日 7:00〜23:00）、または rewards@tarvo.example までどうぞ。',
      '제1터미널 6층 컨시어지(매일 07:00~23:00) 또는 rewards@tarvo.example로 문의하세요.',
    ],
  ],
};
