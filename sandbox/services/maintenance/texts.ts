/*
 * Holds the maintenance wording in five languages, for the whole app, for a single feature and for
 * two special notices. The service picks an entry by its key and then a language by its position
 * in the list.
 */
import type { Translated } from '../../frame/languages';

/**
 * The satisfies check makes sure that each entry is a full translation yet keeps the exact keys,
 * so a misspelt TEXTS key fails to compile. Keep the order English, traditional Chinese,
 * simplified Chinese, Japanese, Korean.
 */
export const TEXTS = {
  app: [
    'Tarvo is being serviced and will be back shortly. Tap below for the latest news.',
    'Tarvo 正在進行維護，將於稍後恢復。請點按下方查看最新消息。',
    'Tarvo 正在维护，稍后即可恢复。请点击下方查看最新消息。',
    'Tarvoは現在メンテナンス中です。最新情報は下のボタンからご確認ください。',
    'Tarvo는 현재 점검 중이며 곧 다시 이용하실 수 있습니다. 아래에서 최신 소식을 확인하세요.',
  ],
  title: ['Temporarily unavailable', '暫停服務', '暂停服务', '一時停止中', '일시 중단'],
  brief: [
    'This service is under maintenance.',
    '此服務正在維護。',
    '此服务正在维护。',
    'このサービスはメンテナンス中です。',
    '이 서비스는 점검 중입니다.',
  ],
  long: [
    'We are improving this service and expect it back within two hours. Thank you for your patience.',
    '我們正在改善此服務，預計於兩小時內恢復，多謝你的耐心等候。',
    '我们正在改进此服务，预计两小时内恢复，感谢您的耐心等待。',
    'サービス改善のため一時停止しています。2時間以内に再開する予定です。',
    '서비스 개선 작업 중이며 2시간 이내에 재개될 예정입니다. 기다려 주셔서 감사합니다.',
  ],
  carPark4: [
    'The top deck of Car Park 4 is closed for resurfacing. Please use the lower decks.',
    '四號停車場頂層因重鋪路面而關閉，請使用較低樓層。',
    '四号停车场顶层因重铺路面而关闭，请使用较低楼层。',
    '第4駐車場の屋上は舗装工事のため閉鎖しています。下の階をご利用ください。',
    '제4주차장 옥상층은 포장 공사로 폐쇄되었습니다. 아래층을 이용해 주세요.',
  ],
  tagAnnouncement: [
    'Belts 2 and 3 are being renewed this week. Luggo notifications for bags on them may come a few minutes late.',
    '2 號及 3 號行李帶本週進行更新工程，相關行李的 Luggo 通知或會延遲數分鐘。',
    '2 号及 3 号行李转盘本周进行更新，相关行李的 Luggo 通知可能延迟几分钟。',
    '今週は2番と3番のターンテーブルを改修中のため、Luggoの通知が数分遅れることがあります。',
    '이번 주 2번과 3번 수취대 교체 공사로 Luggo 알림이 몇 분 늦어질 수 있습니다.',
  ],
} satisfies Record<string, Translated>;
