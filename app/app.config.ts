import 'tsx/cjs';
import './loadEnvFile';
import type { ExpoConfig } from 'expo/config';
import permissionTexts from '../i18n/locales/en/permissionPrompts.json';
import ja from '../i18n/locales/ja/permissionPrompts.json';
import ko from '../i18n/locales/ko/permissionPrompts.json';
import zhHans from '../i18n/locales/zh-Hans/permissionPrompts.json';
import zhHant from '../i18n/locales/zh-Hant/permissionPrompts.json';

// Reading the settings fails the build when a release lacks one.
const { settings }: typeof import('@tarvo/settings') = require('@tarvo/settings');

const APP_ID = 'example.tarvo.app';
const DARK_BLUE = '#0E2A5C';
const firebaseFiles = process.env.EXPO_PUBLIC_FIREBASE_FILES;
const { branchKey, jpushKey, outdoorMapKey } = settings.optional;

const linkHosts = settings.links.origins.map((origin) => new URL(origin).hostname);

const plugins: NonNullable<ExpoConfig['plugins']> = [
  ['expo-splash-screen', { image: './assets/splash-icon.png', imageWidth: 120, backgroundColor: '#FFFFFF' }],
  [
    'expo-build-properties',
    {
      android: {
        usesCleartextTraffic: !settings.isRelease,
        // Android says whether it can open an address only for the kinds named here, besides https.
        manifestQueries: {
          intent: [{ action: 'VIEW', category: ['BROWSABLE'], data: { scheme: 'http' } }],
        },
      },
      ios: firebaseFiles ? { useFrameworks: 'static' } : {},
    },
  ],
  [
    'react-native-permissions',
    {
      iosPermissions: [
        'AppTrackingTransparency',
        'Bluetooth',
        'Camera',
        'LocationAlways',
        'LocationWhenInUse',
        'Notifications',
      ],
    },
  ],
  'expo-localization',
  'expo-secure-store',
  ['expo-camera', { microphonePermission: false, recordAudioAndroid: false }],
  './plugins/withDrawables.ts',
  'react-native-wifi-reborn',
];
if (firebaseFiles) {
  plugins.push(
    // Its Swift packages cannot be linked into static frameworks.
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    '@react-native-firebase/crashlytics',
    './plugins/withMessagingIcon.ts',
    '@react-native-firebase/perf',
  );
}
if (outdoorMapKey) {
  plugins.push([
    'react-native-maps',
    { androidGoogleMapsApiKey: outdoorMapKey, iosGoogleMapsApiKey: outdoorMapKey },
  ]);
}
if (jpushKey) plugins.push(['./plugins/withJPush.ts', { appKey: jpushKey }]);

const BRANCH_PLUGIN = '@config-plugins/react-native-branch';
plugins.push(
  branchKey
    ? [BRANCH_PLUGIN, { apiKey: branchKey }]
    : // It is a module too, and would be linked without the library that it needs.
      ['./plugins/withoutExpoModules.ts', [BRANCH_PLUGIN]],
);

export default {
  name: 'Tarvo',
  slug: 'tarvo',
  scheme: 'tarvo',
  version: '2.2.0',
  icon: './assets/icon.png',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  experiments: { reactCompiler: true },
  locales: {
    en: { ios: permissionTexts },
    'zh-Hant': { ios: zhHant },
    'zh-Hans': { ios: zhHans },
    ja: { ios: ja },
    ko: { ios: ko },
  },
  plugins,
  ios: {
    bundleIdentifier: APP_ID,
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    googleServicesFile: firebaseFiles && `${firebaseFiles}/GoogleService-Info.plist`,
    entitlements: firebaseFiles
      ? { 'aps-environment': settings.isRelease ? 'production' : 'development' }
      : {},
    infoPlist: {
      UIBackgroundModes: ['remote-notification'],
      // An opened notification asks whether the app's own links can be opened.
      LSApplicationQueriesSchemes: ['tarvo'],
      ...permissionTexts,
      // Off until the user has consented to tracking.
      FIREBASE_ANALYTICS_COLLECTION_ENABLED: false,
      NSAppTransportSecurity: { NSAllowsArbitraryLoads: !settings.isRelease },
    },
  },
  android: {
    package: APP_ID,
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: DARK_BLUE },
    googleServicesFile: firebaseFiles && `${firebaseFiles}/google-services.json`,
    permissions: [
      'ACCESS_BACKGROUND_LOCATION',
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      // Up to Android 11, which ends an app that scans without them. The library's own list is not in its package.
      'BLUETOOTH',
      'BLUETOOTH_ADMIN',
      'BLUETOOTH_CONNECT',
      'BLUETOOTH_SCAN',
      'CAMERA',
      'POST_NOTIFICATIONS',
    ],
    blockedPermissions: ['SYSTEM_ALERT_WINDOW'],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: linkHosts.map((host) => ({ scheme: 'https', host, pathPrefix: '/apps' })),
      },
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
} satisfies ExpoConfig;
