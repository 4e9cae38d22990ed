/*
 * Builds, while it is imported, the one object from which the app takes its outside addresses,
 * keys and identifiers. Most entries go through a shared reader, which gets a setting's name, the
 * raw value from `process.env` and a default for the sandbox. Many of those defaults are put
 * together from a single host name, so that host and the small helpers around it have to be ready
 * before the object is written. Entries that may be absent, and a few simple choices, look at
 * `process.env` directly. The reader's `assertComplete` comes last, when the object is finished.
 */
import sandboxKeys from './generated/sandboxKeys.json';
import { createSettingsReader } from './reader';

// The bundler inlines a variable only where it is spelt out as `process.env.EXPO_PUBLIC_…`.
const isRelease = process.env.EXPO_PUBLIC_RELEASE === '1';
/**
 * One reader serves the whole object, and `assertComplete` is called on this same instance. Its
 * flag is true only for the exact text "1": an unset variable, "0" or "true" all give false. Each
 * read takes the name without the `EXPO_PUBLIC_` prefix and, next to it, the variable itself,
 * since a lookup by a computed name would find nothing that the bundler had inlined. `digits`
 * differs in taking a length first and returning a function for the usual three arguments:
 * `read.digits(8)` comes with a default of eight digits, `read.digits(3)` with one of three.
 */
const read = createSettingsReader(isRelease);

/** In a browser the sandbox is whatever served the page, so one web build works on any port. */
const servedFrom = globalThis.location?.host?.match(/^app\.(.+)$/)?.[1];
/**
 * The host of the page wins over the variable, and the variable over the fixed default.
 * `servedFrom` is undefined where there is no `location`, as well as on a page whose host does not
 * start with "app.", and its pattern never gives an empty text, so `??` is enough for it. The
 * variable needs `||`, because one that is set but empty must also fall through to the default.
 * `host` includes the port: a page on "app.box:9000" gives "box:9000", and every address built
 * from it then keeps that port.
 */
const sandboxHost = servedFrom ?? (process.env.EXPO_PUBLIC_SANDBOX_HOST || 'tarvo.localhost:8080');
/**
 * Puts a service's name before the sandbox host as a subdomain and keeps the port: with a host of
 * "box:8080", `site('maps')` leads to "maps.box:8080" over plain http. The result has no slash at
 * its end, so whoever needs one, or a path, adds it, as the backend's address and the traffic
 * map's page do. A default that needs another scheme, or no subdomain at all, cannot use this and
 * is written out from `sandboxHost`, as for the chat socket and the first of the link origins.
 */
const site = (name: string) => `http://${name}.${sandboxHost}`;
/**
 * Gives the bare name without scheme or port, in the way that a URL's `hostname` differs from its
 * `host`: with "box:8080", `hostName('food')` gives "food.box". The pattern is tied to the end of
 * the text, so only a colon followed by digits in last place is dropped, and a host without a port
 * stays as it is. The defaults for payment and service booking take `sandboxHost` directly instead
 * and so keep the port.
 */
const hostName = (name: string) => `${name}.${sandboxHost.replace(/:\d+$/, '')}`;

/** Every address, key and identifier of an outside service. `.env.example` explains each. */
export const settings = {
  isRelease,
  sandboxHost: isRelease ? undefined : sandboxHost,
  homeTimeZone: read.text('HOME_TIME_ZONE', process.env.EXPO_PUBLIC_HOME_TIME_ZONE, 'Etc/GMT-8'),

  /** The home region's locale, as the operator's web sites, the wallet and the date library spell it. */
  traditionalChinese: {
    webLocale: read.text('ZH_HANT_WEB_LOCALE', process.env.EXPO_PUBLIC_ZH_HANT_WEB_LOCALE, 'zh_TW'),
    walletLocale: read.text(
      'ZH_HANT_WALLET_LOCALE',
      process.env.EXPO_PUBLIC_ZH_HANT_WALLET_LOCALE,
      'zh-Hant-TW',
    ),
    dateLocale: read.text('ZH_HANT_DATE_LOCALE', process.env.EXPO_PUBLIC_ZH_HANT_DATE_LOCALE, 'zh-tw'),
  },

  backend: {
    url: read.url('API_URL', process.env.EXPO_PUBLIC_API_URL, `${site('api')}/`),
    gatewayKey: read.hex('API_KEY', process.env.EXPO_PUBLIC_API_KEY, '5a9d0c7e31b84f62a0de47c915f38b26'),
    publicKey: read.pem('RSA_PUBLIC_KEY', process.env.EXPO_PUBLIC_RSA_PUBLIC_KEY, sandboxKeys.publicKey),
    privateKey: read.pem('RSA_PRIVATE_KEY', process.env.EXPO_PUBLIC_RSA_PRIVATE_KEY, sandboxKeys.privateKey),
  },

  login: {
    identityOrigin: read.origin('IDENTITY_URL', process.env.EXPO_PUBLIC_IDENTITY_URL, site('id')),
    rewardsOrigin: read.origin('REWARDS_URL', process.env.EXPO_PUBLIC_REWARDS_URL, site('rewards')),
    rewardsApiOrigin: read.origin(
      'REWARDS_API_URL',
      process.env.EXPO_PUBLIC_REWARDS_API_URL,
      site('rewards-api'),
    ),
    foodOrderingHost: read.text('FOOD_HOST', process.env.EXPO_PUBLIC_FOOD_HOST, hostName('food')),
    eShopHost: read.text('E_SHOP_HOST', process.env.EXPO_PUBLIC_E_SHOP_HOST, hostName('shop')),
    mailDomain: read.text('MAIL_DOMAIN', process.env.EXPO_PUBLIC_MAIL_DOMAIN, 'tarvo.example'),
    clientId: read.text(
      'OAUTH_CLIENT_ID',
      process.env.EXPO_PUBLIC_OAUTH_CLIENT_ID,
      'TarvoSandboxClient'.padEnd(85, '0'),
    ),
  },

  rewards: {
    imageOrigin: read.origin(
      'REWARDS_IMAGE_URL',
      process.env.EXPO_PUBLIC_REWARDS_IMAGE_URL,
      site('rewards-images'),
    ),
    loyaltyOrigin: read.origin('LOYALTY_URL', process.env.EXPO_PUBLIC_LOYALTY_URL, site('loyalty')),
    scanCampaignId: read.text(
      'SCAN_CAMPAIGN_ID',
      process.env.EXPO_PUBLIC_SCAN_CAMPAIGN_ID,
      '7c1e52d4-90ab-4f36-8d27-5b3a61e0c9f8',
    ),
    pricePrefix: read.text('PRICE_PREFIX', process.env.EXPO_PUBLIC_PRICE_PREFIX, 'VMC$'),
    homeRegionCode: read.text('HOME_REGION_CODE', process.env.EXPO_PUBLIC_HOME_REGION_CODE, 'VM'),
  },
  content: {
    imageOrigin: read.origin('IMAGE_URL', process.env.EXPO_PUBLIC_IMAGE_URL, site('images')),
    airportUrl: read.origin('AIRPORT_URL', process.env.EXPO_PUBLIC_AIRPORT_URL, site('www')),
    tourismBoardOrigin: read.origin(
      'TOURISM_BOARD_URL',
      process.env.EXPO_PUBLIC_TOURISM_BOARD_URL,
      site('tourism'),
    ),
  },

  links: {
    /** Sites whose pages under /apps/ open the app. */
    origins: [
      read.origin('LINK_ORIGIN_BARE', process.env.EXPO_PUBLIC_LINK_ORIGIN_BARE, `http://${sandboxHost}`),
      read.origin('LINK_ORIGIN_WWW', process.env.EXPO_PUBLIC_LINK_ORIGIN_WWW, site('www')),
      read.origin('LINK_ORIGIN_SECOND', process.env.EXPO_PUBLIC_LINK_ORIGIN_SECOND, site('zumo')),
      read.origin('LINK_ORIGIN_THIRD', process.env.EXPO_PUBLIC_LINK_ORIGIN_THIRD, site('visit')),
    ],
    appStore: read.url(
      'APP_STORE_URL',
      process.env.EXPO_PUBLIC_APP_STORE_URL,
      'https://app-store.example/tarvo',
    ),
    playStore: read.url(
      'PLAY_STORE_URL',
      process.env.EXPO_PUBLIC_PLAY_STORE_URL,
      'https://play-store.example/tarvo',
    ),
    mapCheck: read.url('MAP_CHECK_URL', process.env.EXPO_PUBLIC_MAP_CHECK_URL, site('maps')),
  },

  /** The centre of the traffic map, and the map service's own page for it. */
  trafficMap: {
    latitude: read.number('TRAFFIC_MAP_LATITUDE', process.env.EXPO_PUBLIC_TRAFFIC_MAP_LATITUDE, -31.42),
    longitude: read.number('TRAFFIC_MAP_LONGITUDE', process.env.EXPO_PUBLIC_TRAFFIC_MAP_LONGITUDE, 101.68),
    pageUrl: read.url('TRAFFIC_MAP_URL', process.env.EXPO_PUBLIC_TRAFFIC_MAP_URL, `${site('maps')}/traffic`),
  },

  /** Within it the phone counts as being at the airport. In degrees. */
  airportArea: {
    south: read.number('AIRPORT_SOUTH', process.env.EXPO_PUBLIC_AIRPORT_SOUTH, -31.45),
    west: read.number('AIRPORT_WEST', process.env.EXPO_PUBLIC_AIRPORT_WEST, 101.64),
    north: read.number('AIRPORT_NORTH', process.env.EXPO_PUBLIC_AIRPORT_NORTH, -31.39),
    east: read.number('AIRPORT_EAST', process.env.EXPO_PUBLIC_AIRPORT_EAST, 101.72),
  },

  /** The bus operators' sites, in the order in which the note under the bus routes names them. */
  busOperatorUrls: [
    read.url('BUS_OPERATOR_1_URL', process.env.EXPO_PUBLIC_BUS_OPERATOR_1_URL, site('gullway')),
    read.url('BUS_OPERATOR_2_URL', process.env.EXPO_PUBLIC_BUS_OPERATOR_2_URL, site('tidebus')),
    read.url('BUS_OPERATOR_3_URL', process.env.EXPO_PUBLIC_BUS_OPERATOR_3_URL, site('ridgelink')),
  ],

  /** The hidden network that the Wi-Fi set-up joins. */
  wifi: {
    name: read.text('WIFI_NAME', process.env.EXPO_PUBLIC_WIFI_NAME, 'ZUMO Free Wi-Fi'),
    passphrase: read.text('WIFI_PASSPHRASE', process.env.EXPO_PUBLIC_WIFI_PASSPHRASE, 'SandboxWifi01'),
  },

  /** The store listings of the outside apps that the More menu suggests. */
  suggestedApps: {
    mobility: {
      ios: read.url(
        'MOBILITY_APP_IOS_URL',
        process.env.EXPO_PUBLIC_MOBILITY_APP_IOS_URL,
        'https://app-store.example/routavia',
      ),
      android: read.url(
        'MOBILITY_APP_ANDROID_URL',
        process.env.EXPO_PUBLIC_MOBILITY_APP_ANDROID_URL,
        'https://play-store.example/details?id=example.routavia',
      ),
    },
    safety: {
      ios: read.url(
        'SAFETY_APP_IOS_URL',
        process.env.EXPO_PUBLIC_SAFETY_APP_IOS_URL,
        'https://app-store.example/covensure',
      ),
      android: read.url(
        'SAFETY_APP_ANDROID_URL',
        process.env.EXPO_PUBLIC_SAFETY_APP_ANDROID_URL,
        'https://play-store.example/details?id=example.covensure',
      ),
    },
    eChannel: {
      ios: read.url(
        'E_CHANNEL_APP_IOS_URL',
        process.env.EXPO_PUBLIC_E_CHANNEL_APP_IOS_URL,
        'https://app-store.example/echannel',
      ),
      android: read.url(
        'E_CHANNEL_APP_ANDROID_URL',
        process.env.EXPO_PUBLIC_E_CHANNEL_APP_ANDROID_URL,
        'https://play-store.example/details?id=example.echannel',
      ),
    },
    immigration: {
      ios: read.url(
        'IMMIGRATION_APP_IOS_URL',
        process.env.EXPO_PUBLIC_IMMIGRATION_APP_IOS_URL,
        'https://app-store.example/immigration',
      ),
      android: read.url(
        'IMMIGRATION_APP_ANDROID_URL',
        process.env.EXPO_PUBLIC_IMMIGRATION_APP_ANDROID_URL,
        'https://play-store.example/details?id=example.immigration',
      ),
    },
  },

  serviceBooking: {
    url: read.url('BOOKING_URL', process.env.EXPO_PUBLIC_BOOKING_URL, `${site('booking')}/`),
    stagingHost: read.text(
      'BOOKING_STAGING_HOST',
      process.env.EXPO_PUBLIC_BOOKING_STAGING_HOST,
      `staging.booking.${sandboxHost}`,
    ),
    domain: read.text('BOOKING_DOMAIN', process.env.EXPO_PUBLIC_BOOKING_DOMAIN, `booking.${sandboxHost}`),
  },

  payment: {
    /** Only the sandbox's own gateway is reached without TLS. */
    gatewayScheme: process.env.EXPO_PUBLIC_PAYMENT_HOST ? 'https' : 'http',
    gatewayHost: read.text('PAYMENT_HOST', process.env.EXPO_PUBLIC_PAYMENT_HOST, `pay.${sandboxHost}`),
    merchantId: read.digits(8)('MERCHANT_ID', process.env.EXPO_PUBLIC_MERCHANT_ID, '40172635'),
    currencyCode: read.digits(3)('CURRENCY_CODE', process.env.EXPO_PUBLIC_CURRENCY_CODE, '999'),
  },

  wallet: {
    apiConfig: {
      walletApiBaseUrl: read.origin(
        'WALLET_API_URL',
        process.env.EXPO_PUBLIC_WALLET_API_URL,
        site('wallet-api'),
      ),
      walletApiKey: read.text(
        'WALLET_API_KEY',
        process.env.EXPO_PUBLIC_WALLET_API_KEY,
        '7c1e52a4-90bd-4f36-8a17-d3e6b04c9f21',
      ),
      platformApiBaseUrl: read.origin(
        'WALLET_PLATFORM_URL',
        process.env.EXPO_PUBLIC_WALLET_PLATFORM_URL,
        site('wallet'),
      ),
      platformApiKey: read.text(
        'WALLET_PLATFORM_KEY',
        process.env.EXPO_PUBLIC_WALLET_PLATFORM_KEY,
        'SandboxWalletPlatform'.padEnd(43, '0'),
      ),
    },
    defaultAirlineScheme: read.text(
      'WALLET_AIRLINE_SCHEME',
      process.env.EXPO_PUBLIC_WALLET_AIRLINE_SCHEME,
      'zumoair://',
    ),
  },

  chatbot: {
    socketOrigin: read.socketOrigin(
      'CHAT_SOCKET_URL',
      process.env.EXPO_PUBLIC_CHAT_SOCKET_URL,
      `ws://chat.${sandboxHost}`,
    ),
    restOrigin: read.origin('CHAT_URL', process.env.EXPO_PUBLIC_CHAT_URL, site('chat')),
    credential: read.text('CHAT_KEY', process.env.EXPO_PUBLIC_CHAT_KEY, 'SandboxChatClient'.padEnd(43, '0')),
    pageId: process.env.EXPO_PUBLIC_CHAT_PAGE_ID || 'qorl-tpe-prod',
    botId: read.text('CHAT_BOT_ID', process.env.EXPO_PUBLIC_CHAT_BOT_ID, '20250301090000000SANDBOXBOT'),
    exitLiveChatPayload: read.text(
      'CHAT_EXIT_PAYLOAD',
      process.env.EXPO_PUBLIC_CHAT_EXIT_PAYLOAD,
      '5d0c7e31b84f62a0de47c915|#|3b9f6a52-1c84-4e07-9d3a-62f0c5b718e4',
    ),
    traditionalChineseSurveyId: read.text(
      'CHAT_ZH_HANT_SURVEY_ID',
      process.env.EXPO_PUBLIC_CHAT_ZH_HANT_SURVEY_ID,
      'zh_TW',
    ),
  },

  /** Shared with the firmware of the Pro baggage tag. */
  proTag: {
    secretA: read.text('TAG_SECRET_A', process.env.EXPO_PUBLIC_TAG_SECRET_A, 'SANDBOX1'),
    aesKey1: read.hex(
      'TAG_AES_KEY_1',
      process.env.EXPO_PUBLIC_TAG_AES_KEY_1,
      '6f1d84b29c03e75a48d1f0c6b7925e3a',
    ),
    aesKey2: read.hex(
      'TAG_AES_KEY_2',
      process.env.EXPO_PUBLIC_TAG_AES_KEY_2,
      'd27a90e4513cb86f0e49a7d385c16b20',
    ),
  },
  tagSupportEmail: read.text(
    'TAG_SUPPORT_EMAIL',
    process.env.EXPO_PUBLIC_TAG_SUPPORT_EMAIL,
    'luggo@tarvo.example',
  ),

  /** Services that a phone build leaves out while their value is not given, in a release too. */
  optional: {
    hasFirebase: Boolean(process.env.EXPO_PUBLIC_FIREBASE_FILES),
    hasIndoorMap: process.env.EXPO_PUBLIC_INDOOR_MAP === '1',
    outdoorMapKey: process.env.EXPO_PUBLIC_OUTDOOR_MAP_KEY || undefined,
    branchKey: process.env.EXPO_PUBLIC_BRANCH_KEY || undefined,
    branchHost: process.env.EXPO_PUBLIC_BRANCH_HOST || undefined,
    jpushKey: process.env.EXPO_PUBLIC_JPUSH_KEY || undefined,
    translations:
      isRelease && !process.env.EXPO_PUBLIC_TRANSLATIONS_URL
        ? undefined
        : {
            origin: read.origin(
              'TRANSLATIONS_URL',
              process.env.EXPO_PUBLIC_TRANSLATIONS_URL,
              site('translations'),
            ),
            distributionId: read.hex(
              'TRANSLATIONS_ID',
              process.env.EXPO_PUBLIC_TRANSLATIONS_ID,
              '3c81f0a96be24d57a1c07e94d2b6f358',
            ),
            secret: read.text(
              'TRANSLATIONS_SECRET',
              process.env.EXPO_PUBLIC_TRANSLATIONS_SECRET,
              'sandbox-environment-secret-0000000000000000',
            ),
          },
  },
};

// Has to stay below the object: its entries are read while the literal is evaluated, so by now
// each `read` call in it has been made, and one added further down would come too late. This runs
// at the top level, so an error thrown here would make the import itself fail. Values taken
// straight from `process.env`, such as the map and push keys, never pass through the reader. The
// translations are left out in the same way when a release has no address for them: the condition
// gives undefined before any of their three reads is made.
read.assertComplete();
