/*
 * Holds the wording of the general rewards pages in five languages. The programme pages borrow
 * some entries, such as points, save, email and password, so a change here can show on both sets
 * of pages.
 */
import type { Translated } from '../../frame/languages';

/**
 * The keys loggedOut and completed are also the values that noticePage accepts. A text is found by
 * its position, so keep the order English, traditional Chinese, simplified Chinese, Japanese,
 * Korean.
 */
export const REWARDS_TEXTS = {
  home: ['Every visit earns you more', '每次到訪，賞得更多', '每次到访，收获更多', 'ご利用のたびに、もっとおトクに', '방문할 때마다 더 큰 혜택'],
  points: ['Points', '積分', '积分', 'ポイント', '포인트'],
  coupons: ['My e-coupons', '我的電子優惠券', '我的电子优惠券', 'マイクーポン', '내 쿠폰'],
  receipt: ['Upload a receipt', '上載收據', '上传收据', 'レシートをアップロード', '영수증 올리기'],
  photo: ['Photo of the receipt', '收據照片', '收据照片', 'レシートの写真', '영수증 사진'],
  logIn: ['Log in', '登入', '登录', 'ログイン', '로그인'],
  logOut: ['Log out', '登出', '退出登录', 'ログアウト', '로그아웃'],
  loggedOut: ['You have logged out', '你已登出', '您已退出登录', 'ログアウトしました', '로그아웃되었습니다'],
  email: ['Email', '電郵', '电子邮箱', 'メールアドレス', '이메일'],
  password: ['Password', '密碼', '密码', 'パスワード', '비밀번호'],
  wrongLogin: ['The email or password is wrong.', '電郵或密碼不正確。', '邮箱或密码不正确。', 'メールアドレスまたはパスワードが違います。', '이메일 또는 비밀번호가 올바르지 않습니다.'],
  incomplete: ['Complete your account', '完成帳戶資料', '完善账户资料', 'アカウント登録を完了する', '계정 정보 완성하기'],
  phone: ['Mobile number', '手提電話號碼', '手机号码', '携帯電話番号', '휴대전화 번호'],
  save: ['Save', '儲存', '保存', '保存', '저장'],
  completed: ['Your account is complete', '帳戶資料已完成', '账户资料已完善', 'アカウント登録が完了しました', '계정 정보가 완성되었습니다'],
  back: ['Back to Vairo Rewards', '返回 Vairo Rewards', '返回 Vairo Rewards', 'Vairo Rewardsに戻る', 'Vairo Rewards로 돌아가기'],
} satisfies Record<string, Translated>;
