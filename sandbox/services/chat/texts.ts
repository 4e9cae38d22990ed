/*
 * Holds the wording of the chatbot, the live chat and the welcome cards. Each text lists its
 * translations by position: English, traditional Chinese, simplified Chinese, Japanese, Korean.
 * `inLanguage` picks one of them when a message or card is built, so a swapped pair would show the
 * wrong language without any error. There is no logic here, but some texts carry a "%s" that has
 * to be filled before they are sent.
 */
import type { Translated } from '../../frame/languages';
import type { Subject } from '../../pictures/subject';

/**
 * `service.ts` serves these in this order, with the question as the card's description: the first
 * one becomes the title "Flights" with "Which flights leave next?" below it. The icon has to be a
 * `Subject`, so a picture name outside that type does not compile.
 */
export const WELCOME_CARDS: { icon: Subject; title: Translated; question: Translated }[] = [
  {
    icon: 'plane-takeoff',
    title: ['Flights', '航班', '航班', 'フライト', '항공편'],
    question: [
      'Which flights leave next?',
      '有哪些航班即將啟航？',
      '有哪些航班即将起飞？',
      '次の出発便は？',
      '다음 출발 항공편은?',
    ],
  },
  {
    icon: 'utensils',
    title: ['Dining', '餐飲', '餐饮', 'お食事', '식당'],
    question: [
      'Where can I eat?',
      '哪裏可以用餐？',
      '哪里可以用餐？',
      'どこで食事できますか？',
      '어디서 식사할 수 있나요?',
    ],
  },
  {
    icon: 'train-front',
    title: ['Transport', '交通', '交通', 'アクセス', '교통'],
    question: [
      'How do I get to the city?',
      '怎樣前往市區？',
      '怎么去市区？',
      '市内への行き方は？',
      '시내에 어떻게 가나요?',
    ],
  },
  {
    icon: 'armchair',
    title: ['Free time', '消閒', '休闲', '空き時間', '여유 시간'],
    question: [
      'What can I do while I wait?',
      '候機時可以做甚麼？',
      '候机时可以做什么？',
      '待ち時間の過ごし方は？',
      '기다리는 동안 뭘 할까요?',
    ],
  },
];

/**
 * `satisfies` checks that each entry is a `Translated` yet keeps the exact keys, so a misspelt
 * `TEXTS.greting` fails to compile. A plain `Record<string, Translated>` annotation would let it
 * through. The `wifi` text mixes Markdown bold with an HTML link, and its "%s" stands inside the
 * `href`, so a new translation needs both the quotes and the placeholder kept in place. The survey
 * question here is about the bot's answers, and the one in `LIVE_CHAT` is about the agent.
 */
export const TEXTS = {
  greeting: [
    'Hello! How can I help you today?',
    '你好！有甚麼可以幫到你？',
    '您好！有什么可以帮您？',
    'こんにちは！ご用件をどうぞ。',
    '안녕하세요! 무엇을 도와드릴까요?',
  ],
  menu: [
    'I am not sure what you mean. Is it about one of these?',
    '我不太明白你的意思，你想查詢以下哪一項？',
    '我不太明白您的意思，您想咨询以下哪一项？',
    'すみません、よく分かりませんでした。次の中にありますか？',
    '잘 이해하지 못했어요. 다음 중에 있나요?',
  ],
  flights: [
    'Here is what the timetable shows.',
    '以下是航班的最新資料。',
    '以下是航班的最新信息。',
    'フライトの最新情報です。',
    '항공편 최신 정보입니다.',
  ],
  noFlight: [
    'I cannot find that flight today. Please check its number.',
    '找不到今天的這個航班，請核對航班編號。',
    '未找到今天的该航班，请核对航班号。',
    '本日その便は見つかりません。便名をご確認ください。',
    '오늘 해당 항공편을 찾을 수 없습니다. 편명을 확인해 주세요.',
  ],
  dining: [
    'Travellers like to eat at these places.',
    '以下是受旅客歡迎的食肆。',
    '以下是受旅客欢迎的餐厅。',
    'こちらのお店が人気です。',
    '여행객에게 인기 있는 식당입니다.',
  ],
  shops: [
    'These shops are worth a look.',
    '以下商店值得一逛。',
    '以下商店值得一逛。',
    'おすすめのショップです。',
    '둘러볼 만한 매장입니다.',
  ],
  art: [
    'These works are on show, free of charge.',
    '以下作品正在展出，費用全免。',
    '以下作品正在展出，免费参观。',
    'こちらの作品を無料でご覧いただけます。',
    '다음 작품을 무료로 관람할 수 있습니다.',
  ],
  amenities: [
    'These facilities are open to all passengers.',
    '以下設施開放予所有旅客使用。',
    '以下设施向所有旅客开放。',
    'どなたでもご利用いただける施設です。',
    '모든 승객이 이용할 수 있는 시설입니다.',
  ],
  pastime: [
    'Here are some ways to spend the time.',
    '以下是一些消磨時間的好去處。',
    '以下是一些打发时间的好去处。',
    '待ち時間にはこちらがおすすめです。',
    '시간을 보내기 좋은 곳입니다.',
  ],
  photo: [
    'This is the view from the sky deck.',
    '這是觀景台的景色。',
    '这是观景台的景色。',
    '展望デッキからの眺めです。',
    '전망대에서 바라본 풍경입니다.',
  ],
  wifi: [
    'Wi-Fi is **free** in both terminals. Our <a href="%s">privacy notice</a> applies.',
    '兩座客運大樓均提供**免費** Wi-Fi，請參閱<a href="%s">私隱聲明</a>。',
    '两座客运大楼均提供**免费** Wi-Fi，请参阅<a href="%s">隐私声明</a>。',
    'Wi-Fiは両ターミナルで**無料**です。<a href="%s">プライバシーポリシー</a>をご確認ください。',
    'Wi-Fi는 두 터미널 모두 **무료**입니다. <a href="%s">개인정보 처리방침</a>을 확인해 주세요.',
  ],
  welcome: [
    'You are welcome. Have a good trip!',
    '不用客氣，祝旅途愉快！',
    '不客气，祝您旅途愉快！',
    'どういたしまして。よいご旅行を！',
    '천만에요. 즐거운 여행 되세요!',
  ],
  survey: [
    'How helpful were my answers?',
    '我的回覆對你有幫助嗎？',
    '我的回复对您有帮助吗？',
    '回答はお役に立ちましたか？',
    '답변이 도움이 되었나요?',
  ],
} satisfies Record<string, Translated>;

/**
 * The outer list is the ways to travel and the inner one the languages: `WAYS_TO_TOWN[1][0]` is
 * the English sentence about buses. Each way has to be a complete text of its own, because a new
 * language is added inside every entry and not as another entry.
 */
export const WAYS_TO_TOWN: Translated[] = [
  [
    'The Airport Express is the fastest way to the city. Follow the signs from the arrivals hall.',
    '前往市區最快的方法是機場快線，請從接機大堂依指示前往。',
    '前往市区最快的方式是机场快线，请从到达大厅按指示前往。',
    '市内へは空港特急が最速です。到着ロビーから案内に沿ってお進みください。',
    '시내까지는 공항철도가 가장 빠릅니다. 도착 홀에서 안내 표지를 따라가세요.',
  ],
  [
    'Public buses cost less and leave from the ground level.',
    '公共巴士車費較低，於地面層開出。',
    '公共汽车票价较低，在地面层发车。',
    '路線バスは料金が安く、1階から発車します。',
    '시내버스는 요금이 저렴하며 지상층에서 출발합니다.',
  ],
  [
    'Taxis wait outside both terminals, day and night.',
    '兩座客運大樓外全日有的士候客。',
    '两座客运大楼外全天有出租车候客。',
    'タクシーは両ターミナルの前で24時間ご利用いただけます。',
    '택시는 두 터미널 앞에서 24시간 이용할 수 있습니다.',
  ],
];

/**
 * These are the names on the two cards of `amenityCards`, which reads them by key, so renaming a
 * key means changing that function as well.
 */
export const AMENITIES = {
  showers: ['Free showers', '免費淋浴', '免费淋浴', '無料シャワー', '무료 샤워실'],
  restaurants: [
    'Restaurants and cafés',
    '餐廳及咖啡店',
    '餐厅及咖啡店',
    'レストラン・カフェ',
    '식당 및 카페',
  ],
} satisfies Record<string, Translated>;

/**
 * `liveChatStep` in `dialogue.ts` picks from these by stage. `terms` is shown with `accept` and
 * `decline` as button titles, but the buttons' payloads decide what happens, so the titles can be
 * reworded freely. `declined` and `nobodyFree` lead back to the bot, `hello` opens the agent
 * stage, `reply` answers each further text there, and `survey` follows the exit. The terms are
 * filled by a `replace` that changes only the first "%s", so each translation should hold exactly
 * one.
 */
export const LIVE_CHAT = {
  terms: [
    'Our agent will see this conversation, and we keep it for 90 days. Please do not share passwords or card numbers. By going on you accept our <a href="%s">privacy notice</a>.',
    '客服專員將可查看此對話，紀錄會保存 90 天。請勿提供密碼或信用卡號碼。繼續即表示你接受我們的<a href="%s">私隱聲明</a>。',
    '人工客服将可查看此对话，记录会保存 90 天。请勿提供密码或银行卡号。继续即表示您接受我们的<a href="%s">隐私声明</a>。',
    'この会話はオペレーターが閲覧し、90日間保存されます。パスワードやカード番号は入力しないでください。続行すると<a href="%s">プライバシーポリシー</a>に同意したものとみなされます。',
    '상담원이 이 대화를 확인하며, 기록은 90일간 보관됩니다. 비밀번호나 카드 번호는 입력하지 마세요. 계속하면 <a href="%s">개인정보 처리방침</a>에 동의하게 됩니다.',
  ],
  accept: ['Accept', '接受', '接受', '同意する', '동의'],
  decline: ['Decline', '拒絕', '拒绝', '同意しない', '거부'],
  declined: [
    'No problem. I am still here to help.',
    '沒問題，我會繼續為你服務。',
    '没问题，我会继续为您服务。',
    '承知しました。引き続きご案内します。',
    '알겠습니다. 제가 계속 도와드릴게요.',
  ],
  nobodyFree: [
    'All our agents are busy. Please try again later.',
    '客服專員正忙，請稍後再試。',
    '人工客服正忙，请稍后再试。',
    'ただいま混み合っています。後ほどお試しください。',
    '모든 상담원이 상담 중입니다. 잠시 후 다시 시도해 주세요.',
  ],
  hello: [
    'Hello, this is Noor from customer service. How can I help?',
    '你好，我是客服專員 Noor，有甚麼可以幫到你？',
    '您好，我是客服 Noor，有什么可以帮您？',
    'カスタマーサービスのNoorです。ご用件をお伺いします。',
    '안녕하세요, 고객센터의 Noor입니다. 무엇을 도와드릴까요?',
  ],
  reply: [
    'Thank you, I have noted that. Is there anything else?',
    '謝謝，我已記下。還有其他需要嗎？',
    '谢谢，我已记录。还有其他需要吗？',
    '承りました。ほかにご用件はございますか？',
    '확인했습니다. 더 필요하신 것이 있나요?',
  ],
  survey: [
    'How was your chat with our agent?',
    '你對客服專員的服務滿意嗎？',
    '您对人工客服的服务满意吗？',
    'オペレーターの対応はいかがでしたか？',
    '상담은 만족스러우셨나요?',
  ],
} satisfies Record<string, Translated>;
