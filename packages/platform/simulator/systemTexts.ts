/*
 * Translates short system texts, with the English wording itself as the key. A lookup finds the
 * position of the page's `lang` in the list of languages and reads the same position in the text's
 * row, so the rows and the list have to keep one order. Without a DOM, or in a language that is
 * not listed, the key comes back as the English text.
 */
import { hasDom } from './browserStorage';

/** What the operating system says by itself, in the order of `LANGUAGES`. */
const TEXTS = {
  OK: ['確定', '确定', 'OK', '확인'],
  Cancel: ['取消', '取消', 'キャンセル', '취소'],
  'Select date': ['選擇日期', '选择日期', '日付を選択', '날짜 선택'],
  'Select time': ['選擇時間', '选择时间', '時刻を選択', '시간 선택'],
  Allow: ['允許', '允许', '許可', '허용'],
  'Don’t allow': ['不允許', '不允许', '許可しない', '허용 안 함'],
  'Allow Tarvo to send you notifications?': [
    '要允許 Tarvo 傳送通知嗎？',
    '要允许 Tarvo 发送通知吗？',
    'Tarvoに通知の送信を許可しますか？',
    'Tarvo에서 알림을 보내도록 허용할까요?',
  ],
  'Allow Tarvo to use your location?': [
    '要允許 Tarvo 使用你的位置嗎？',
    '要允许 Tarvo 使用您的位置吗？',
    'Tarvoに位置情報の使用を許可しますか？',
    'Tarvo에서 위치를 사용하도록 허용할까요?',
  ],
  'Allow Tarvo to use your location in the background?': [
    '要允許 Tarvo 在背景使用你的位置嗎？',
    '要允许 Tarvo 在后台使用您的位置吗？',
    'Tarvoにバックグラウンドでの位置情報の使用を許可しますか？',
    'Tarvo에서 백그라운드에서도 위치를 사용하도록 허용할까요?',
  ],
  'Allow Tarvo to use the camera?': [
    '要允許 Tarvo 使用相機嗎？',
    '要允许 Tarvo 使用相机吗？',
    'Tarvoにカメラの使用を許可しますか？',
    'Tarvo에서 카메라를 사용하도록 허용할까요?',
  ],
  'Allow Tarvo to use Bluetooth?': [
    '要允許 Tarvo 使用藍牙嗎？',
    '要允许 Tarvo 使用蓝牙吗？',
    'TarvoにBluetoothの使用を許可しますか？',
    'Tarvo에서 블루투스를 사용하도록 허용할까요?',
  ],
  'Allow Tarvo to find and connect to nearby devices?': [
    '要允許 Tarvo 尋找並連接附近的裝置嗎？',
    '要允许 Tarvo 查找并连接附近的设备吗？',
    'Tarvoに付近のデバイスの検出と接続を許可しますか？',
    'Tarvo에서 근처 기기를 찾고 연결하도록 허용할까요?',
  ],
  'Allow Tarvo to track your activity across other apps?': [
    '要允許 Tarvo 追蹤你在其他應用程式的活動嗎？',
    '要允许 Tarvo 跟踪您在其他应用中的活动吗？',
    'Tarvoに他のアプリでのアクティビティの追跡を許可しますか？',
    'Tarvo에서 다른 앱의 활동을 추적하도록 허용할까요?',
  ],
} as const;

/**
 * With `lang` set to "ja" the index is 2, so `Cancel` gives "キャンセル". With "en" it is -1, which
 * finds nothing and falls back to the key. Another language needs an entry at the same position in
 * every row.
 */
const LANGUAGES = ['zh-Hant', 'zh-Hans', 'ja', 'ko'];

/** In the language that the app has declared, as if the phone were set to it. */
export const systemText = (text: keyof typeof TEXTS) =>
  (hasDom && TEXTS[text][LANGUAGES.indexOf(document.documentElement.lang)]) || text;
