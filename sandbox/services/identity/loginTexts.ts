/**
 * Holds the login page's wording in three languages and picks one by the start of the login hint.
 * The other two are typed after `ENGLISH`, so a key added here must be added there too.
 */
const ENGLISH = {
  lang: 'en',
  title: 'Welcome back',
  lead: 'Log in to earn points and enjoy member offers at the airport.',
  email: 'Email address',
  password: 'Password',
  logIn: 'Log in',
  refused: 'The email address or password is not correct.',
  samples: 'Or continue as a sample member',
  points: 'points',
  incomplete: 'Profile not completed',
};

const TRADITIONAL_CHINESE: typeof ENGLISH = {
  lang: 'zh-Hant',
  title: '歡迎回來',
  lead: '登入即可賺取積分，尊享機場會員禮遇。',
  email: '電郵地址',
  password: '密碼',
  logIn: '登入',
  refused: '電郵地址或密碼不正確。',
  samples: '或以示範會員身份繼續',
  points: '積分',
  incomplete: '尚未填妥個人資料',
};

const SIMPLIFIED_CHINESE: typeof ENGLISH = {
  lang: 'zh-Hans',
  title: '欢迎回来',
  lead: '登录即可赚取积分，尊享机场会员礼遇。',
  email: '电子邮箱',
  password: '密码',
  logIn: '登录',
  refused: '电子邮箱或密码不正确。',
  samples: '或以示例会员身份继续',
  points: '积分',
  incomplete: '尚未完善个人资料',
};

/** The hint starts with the web locale. Japanese and Korean users come with the English one. */
export function loginTexts(loginHint = '') {
  // This test must come first, since "zh_CN" also starts with "zh". Other Chinese hints get the
  // traditional texts.
  if (loginHint.startsWith('zh_CN')) return SIMPLIFIED_CHINESE;
  return loginHint.startsWith('zh') ? TRADITIONAL_CHINESE : ENGLISH;
}
