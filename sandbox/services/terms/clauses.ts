/*
 * Holds the wording of the terms as separate clauses, each in five languages, for building several
 * pages from the same parts. Nothing here says which page a clause belongs to: the terms service
 * picks clauses by key, puts them in order, numbers them and joins them into Markdown. Rewording
 * one clause therefore changes each page that lists it; payment, for example, is used by the main
 * terms as well as by parking and insurance pages. The changes clause tells readers that the
 * English text prevails, so a new meaning has to be put into the English entry and carried over to
 * the translations.
 */
import type { Translated } from '../../frame/languages';

/**
 * Both halves have the same type and are read by position, so a heading and text in the wrong
 * order would still compile and show the paragraph as the heading. Inside each half the order is
 * English, Traditional Chinese, Simplified Chinese, Japanese, Korean. The position is the only
 * sign of the language, so two swapped translations go unnoticed too. Equal neighbours still have
 * to be written twice: the heading of payment is '付款' in both Chinese entries, and dropping one
 * would move Japanese and Korean up a place.
 */
type Clause = [heading: Translated, text: Translated];

/**
 * The satisfies at the end checks the shape but keeps the literal keys, from which the service
 * derives its type for clause names. A misspelt name in an outline is then a type error; a plain
 * Record annotation would let any string through. Headings carry no number or '#', because the
 * service adds them. Texts are Markdown, where '\n\n' ends a paragraph and '- ' starts a list
 * item. Figures are written out in each language, and not alike: the delay in cover is 'three
 * hours', '三小時' and '3時間', so a search for the digit misses some of them.
 */
export const CLAUSES = {
  agreement: [
    ['Agreement', '協議', '协议', '同意', '동의'],
    [
      'These terms are an agreement between you and the operator of Velmora International Airport. By using the service you accept them. **If you do not agree, please do not use the service.**',
      '本條款是你與維爾莫拉國際機場營運者之間的協議。使用本服務即表示你接受本條款。**如不同意，請勿使用本服務。**',
      '本条款是您与维尔莫拉国际机场运营方之间的协议。使用本服务即表示您接受本条款。**如不同意，请勿使用本服务。**',
      '本規約は、お客様とヴェルモラ国際空港の運営者との間の契約です。本サービスのご利用をもって同意したものとみなします。**同意いただけない場合はご利用をお控えください。**',
      '본 약관은 이용자와 벨모라 국제공항 운영사 간의 계약입니다. 서비스를 이용하면 약관에 동의한 것으로 봅니다. **동의하지 않으면 서비스를 이용하지 마십시오.**',
    ],
  ],
  fairUse: [
    ['Fair use', '合理使用', '合理使用', '禁止事項', '이용자의 의무'],
    [
      'The service is for your personal use. You must not:\n\n- copy or resell its content;\n- disturb its operation;\n- pose as another person.',
      '本服務只供個人使用。你不得：\n\n- 複製或轉售其內容；\n- 干擾其運作；\n- 冒充他人。',
      '本服务仅供个人使用。您不得：\n\n- 复制或转售其内容；\n- 干扰其运行；\n- 冒充他人。',
      '本サービスは個人利用に限ります。次の行為を禁止します。\n\n- 内容の複製や転売\n- 運営の妨害\n- 他人へのなりすまし',
      '서비스는 개인적인 용도로만 이용할 수 있으며 다음 행위는 금지됩니다.\n\n- 콘텐츠 복제 또는 재판매\n- 운영 방해\n- 타인 사칭',
    ],
  ],
  flights: [
    ['Flight information', '航班資料', '航班信息', 'フライト情報', '항공편 정보'],
    [
      'Times, gates and belts come from the airlines and can change at short notice. Notifications may arrive late. Always check the screens in the terminal, and be at your gate in good time.',
      '時間、閘口及行李帶資料由航空公司提供，或會臨時更改，通知亦可能延遲。請以客運大樓顯示屏為準，並提早到達閘口。',
      '时间、登机口及行李转盘信息由航空公司提供，可能临时变更，通知也可能延迟。请以客运大楼显示屏为准，并提早到达登机口。',
      '時刻、搭乗口、ターンテーブルの情報は航空会社から提供され、急に変更されることがあります。通知が遅れる場合もあるため、必ず案内板を確認し、早めに搭乗口へお越しください。',
      '시간, 탑승구, 수하물 수취대 정보는 항공사가 제공하며 갑자기 바뀔 수 있습니다. 알림이 늦어질 수 있으니 터미널 안내 화면을 확인하고 여유 있게 탑승구에 도착해 주십시오.',
    ],
  ],
  account: [
    ['Your account', '你的帳戶', '您的账户', 'アカウント', '계정'],
    [
      'Keep your password to yourself and your details up to date. Points have no cash value, cannot be transferred and expire 24 months after they are earned.',
      '請妥善保管密碼並適時更新資料。積分不可兌換現金或轉讓，並於獲得後 24 個月到期。',
      '请妥善保管密码并及时更新信息。积分不可兑换现金或转让，并于获得后 24 个月到期。',
      'パスワードは厳重に管理し、登録情報は最新に保ってください。ポイントは換金や譲渡ができず、獲得から24か月で失効します。',
      '비밀번호를 안전하게 관리하고 정보를 최신으로 유지해 주십시오. 포인트는 현금 교환이나 양도가 불가하며 적립 후 24개월이 지나면 소멸합니다.',
    ],
  ],
  collection: [
    ['What we collect', '我們收集的資料', '我们收集的信息', '取得する情報', '수집하는 정보'],
    [
      'We collect the details that you enter, an identifier of your device and, with your permission, your location in the airport. You need not give them, but some services cannot work without them.',
      '我們會收集你輸入的資料、裝置識別碼，以及經你同意的機場內位置。你可選擇不提供，但部分服務將無法使用。',
      '我们会收集您输入的信息、设备标识符，以及经您同意的机场内位置。您可选择不提供，但部分服务将无法使用。',
      'ご入力いただいた情報、端末の識別子、および許可された場合は空港内の位置情報を取得します。提供は任意ですが、一部のサービスをご利用いただけない場合があります。',
      '입력하신 정보와 기기 식별자, 동의하신 경우 공항 내 위치를 수집합니다. 제공은 선택 사항이지만 일부 서비스 이용이 제한될 수 있습니다.',
    ],
  ],
  purpose: [
    ['How we use it', '資料用途', '信息用途', '利用目的', '이용 목적'],
    [
      'We use your data to provide the service you ask for and to keep it safe. It goes only to contractors who work for us, or where the law requires. We erase it when it is no longer needed.',
      '你的資料只用於提供及保障你所要求的服務，僅會交予我們的承辦商或按法律要求披露，並於不再需要時刪除。',
      '您的信息仅用于提供并保障您所请求的服务，只会交给我们的承包商或依法披露，并在不再需要时删除。',
      'お客様の情報はサービスの提供と安全確保のために利用します。委託先への提供と法令に基づく場合を除き開示せず、不要になり次第消去します。',
      '정보는 요청하신 서비스를 안전하게 제공하는 데 사용합니다. 수탁 업체 제공과 법령에 따른 경우 외에는 공개하지 않으며 필요가 없어지면 파기합니다.',
    ],
  ],
  rights: [
    ['Your rights', '你的權利', '您的权利', 'お客様の権利', '이용자의 권리'],
    [
      'You may ask to see, correct or erase the data we hold about you. Our data protection officer answers within 40 days.',
      '你可要求查閱、更正或刪除我們持有的個人資料。資料保障主任會於 40 日內回覆。',
      '您可要求查阅、更正或删除我们持有的个人信息。信息保护专员将在 40 日内答复。',
      '保有する個人情報の開示、訂正、消去を請求できます。個人情報保護責任者が40日以内に回答します。',
      '보유 중인 개인정보의 열람, 정정, 삭제를 요청할 수 있으며 개인정보 보호책임자가 40일 이내에 답변합니다.',
    ],
  ],
  booking: [
    ['Bookings', '預訂', '预订', '予約', '예약'],
    [
      'A booking holds one space for one vehicle. It is confirmed once paid, and can be amended or cancelled until 24 hours before entry. Time beyond the booking is charged at the hourly rate.',
      '每項預訂適用於一輛車及一個車位，付款後即告確認，並可於入場前 24 小時或之前更改或取消。超時停泊按時租收費。',
      '每项预订适用于一辆车及一个车位，付款后即确认，并可在入场 24 小时前更改或取消。超时停车按小时收费。',
      '1件の予約につき1台分の駐車枠を確保します。お支払いをもって確定し、入庫の24時間前まで変更や取消ができます。超過分は時間料金を申し受けます。',
      '예약 1건당 차량 1대의 주차면이 제공됩니다. 결제하면 확정되며 입차 24시간 전까지 변경 또는 취소할 수 있습니다. 초과 시간은 시간제 요금이 적용됩니다.',
    ],
  ],
  carPark: [
    ['In the car park', '停車場守則', '停车场守则', '場内のルール', '주차장 이용 수칙'],
    [
      'Follow the signs and keep to 15 km/h. Vehicles over 2.1 m high cannot enter. Lock your vehicle and leave no valuables in it.',
      '請遵從指示牌，車速不得超過每小時 15 公里。高逾 2.1 米的車輛不得駛入。請鎖好車輛，切勿留下貴重物品。',
      '请遵守指示牌，车速不得超过每小时 15 公里。高于 2.1 米的车辆不得驶入。请锁好车辆，勿留贵重物品。',
      '標識に従い、時速15km以下で走行してください。高さ2.1mを超える車両は入場できません。必ず施錠し、貴重品は残さないでください。',
      '표지판에 따라 시속 15km 이하로 운행해 주십시오. 높이 2.1m를 넘는 차량은 진입할 수 없습니다. 차량을 잠그고 귀중품을 두지 마십시오.',
    ],
  ],
  payment: [
    ['Payment', '付款', '付款', 'お支払い', '결제'],
    [
      'Prices are in VMC. Your card is handled by our payment provider and never stored by us. Refunds go to the same card within 14 working days.',
      '價格以 VMC 計算。信用卡資料由付款服務商處理，我們不會儲存。退款將於 14 個工作天內退回同一張卡。',
      '价格以 VMC 计算。银行卡信息由支付服务商处理，我们不会存储。退款将在 14 个工作日内退回原卡。',
      '料金はVMC建てです。カード情報は決済代行会社が処理し、当社は保存しません。返金は14営業日以内に同じカードへ行います。',
      '요금은 VMC 기준입니다. 카드 정보는 결제 대행사가 처리하며 당사는 저장하지 않습니다. 환불은 14영업일 이내에 같은 카드로 이루어집니다.',
    ],
  ],
  tag: [
    ['Using Luggo', '使用 Luggo', '使用 Luggo', 'Luggoのご利用', 'Luggo 이용'],
    [
      'Luggo reports the arrival of checked bags at this airport only. It does not replace the airline’s baggage label. Check that a bag is yours before you take it from the belt.',
      'Luggo 只會通知寄艙行李抵達本機場的情況，不能取代航空公司的行李標籤。提取前請確認行李屬於你本人。',
      'Luggo 仅通知托运行李到达本机场的情况，不能代替航空公司的行李标签。提取前请确认行李属于您本人。',
      'Luggoは当空港に到着した受託手荷物のみをお知らせし、航空会社の手荷物タグの代わりにはなりません。お受け取りの際はご自身の荷物かご確認ください。',
      'Luggo는 본 공항에 도착한 위탁 수하물만 알려 드리며 항공사 수하물표를 대신하지 않습니다. 가방을 찾을 때 본인 것인지 확인해 주십시오.',
    ],
  ],
  cover: [
    ['What is covered', '保障範圍', '保障范围', '補償内容', '보장 내용'],
    [
      'If your insured flight leaves three hours late or more, the insurer pays VMC 300. Delays that were announced before you took out the cover are excluded.',
      '受保航班如延誤三小時或以上，承保人將賠償 VMC 300。投保前已公布的延誤不在保障範圍內。',
      '被保航班如延误三小时及以上，保险公司将赔付 VMC 300。投保前已公布的延误不在保障范围内。',
      '対象便の出発が3時間以上遅れた場合、保険会社がVMC 300をお支払いします。加入前に発表された遅延は対象外です。',
      '가입한 항공편이 3시간 이상 지연되면 보험사가 VMC 300을 지급합니다. 가입 전에 공지된 지연은 제외됩니다.',
    ],
  ],
  claim: [
    ['How to claim', '如何索償', '如何理赔', '請求方法', '청구 방법'],
    [
      'Keep your boarding pass. The insurer writes to you within two days of the delay, and you have 30 days to confirm your claim.',
      '請保留登機證。承保人會於延誤後兩日內聯絡你，你須於 30 日內確認索償。',
      '请保留登机牌。保险公司将在延误后两日内联系您，您须在 30 日内确认理赔。',
      '搭乗券を保管してください。遅延から2日以内に保険会社よりご連絡しますので、30日以内に請求をご確認ください。',
      '탑승권을 보관해 주십시오. 지연 후 2일 이내에 보험사가 연락드리며 30일 이내에 청구를 확정하시면 됩니다.',
    ],
  ],
  wallet: [
    ['Your travel documents', '你的旅行證件', '您的旅行证件', '渡航書類', '여행 문서'],
    [
      'Documents in the digital wallet are stored encrypted on your phone and shared with an airline only when you approve. **You must still carry your passport.**',
      '數碼錢包內的證件經加密儲存於你的手機，只會在你同意後提供予航空公司。**你仍須攜帶護照。**',
      '数字钱包内的证件经加密存储在您的手机中，仅在您同意后提供给航空公司。**您仍须携带护照。**',
      'デジタルウォレットの書類は端末内に暗号化して保存され、承認された場合にのみ航空会社と共有されます。**パスポートは必ず携帯してください。**',
      '디지털 지갑의 문서는 휴대폰에 암호화되어 저장되며 승인한 경우에만 항공사에 제공됩니다. **여권은 반드시 소지해야 합니다.**',
    ],
  ],
  liability: [
    ['Liability', '責任', '责任', '免責', '책임의 제한'],
    [
      'We take care to keep the service accurate and available, but cannot promise that it always is. As far as the law allows, we are not liable for indirect loss or for the services of others.',
      '我們致力確保服務準確及可用，但不能作出保證。在法律容許的範圍內，我們不會就間接損失或第三方服務負責。',
      '我们致力于确保服务准确、可用，但无法作出保证。在法律允许的范围内，我们不对间接损失或第三方服务负责。',
      '正確で安定したサービスの提供に努めますが、これを保証するものではありません。法令の範囲内で、間接損害や第三者のサービスについて責任を負いません。',
      '정확하고 안정적인 서비스를 위해 노력하지만 이를 보증하지는 않습니다. 법이 허용하는 범위에서 간접 손해나 제3자의 서비스에 대해 책임지지 않습니다.',
    ],
  ],
  changes: [
    ['Changes', '修訂', '修订', '変更', '변경'],
    [
      'We may revise this text. A new version applies from the day it names. Where a translation differs, the English text prevails.',
      '我們可修訂本文，新版本自其所列日期起生效。譯本如有歧義，概以英文本為準。',
      '我们可修订本文，新版本自其所列日期起生效。译本如有歧义，以英文本为准。',
      '本内容は改定することがあり、新しい版は記載の日から適用されます。翻訳と相違がある場合は英語版が優先します。',
      '본 내용은 개정될 수 있으며 새 버전은 명시된 날부터 적용됩니다. 번역본과 차이가 있으면 영문본이 우선합니다.',
    ],
  ],
} satisfies Record<string, Clause>;
