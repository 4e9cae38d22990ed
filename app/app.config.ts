import 'tsx/cjs';
import './loadEnvFile';
import { omit } from 'es-toolkit';
import type { ExpoConfig } from 'expo/config';
import permissionTexts from '../i18n/locales/en/permissionPrompts.json';
import { readStoreBuild } from './storeBuild';

// Reading the settings fails the build when a release lacks one.
const { settings }: typeof import('@tarvo/settings') = require('@tarvo/settings');
const {
  LANGUAGES_CODES,
}: typeof import('@tarvo/core/language/languages') = require('@tarvo/core/language/languages');

const APP_ID = 'example.tarvo.app';
const DARK_BLUE = '#0E2A5C';
const firebaseFiles = process.env.EXPO_PUBLIC_FIREBASE_FILES;
const { branchHost, branchKey, hasIndoorMap, jpushKey, outdoorMapKey } = settings.optional;
const { buildNumber, appleTeamId, nonExemptEncryption, signing } = readStoreBuild(settings.isRelease);

/** The stores refuse an app that asks for the position at all times and does not need it. */
const promptsOf = (texts: typeof permissionTexts) =>
  hasIndoorMap ? texts : omit(texts, ['NSLocationAlwaysAndWhenInUseUsageDescription']);

const linkHosts = settings.links.origins.map((origin) => new URL(origin).hostname);
/** Of the links that the deep-link service makes, which have no common path. */
const serviceLinkHosts = branchKey && branchHost ? [branchHost] : [];

const opensPages = (data: { host: string; pathPrefix?: string }[]) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: data.map((pages) => ({ scheme: 'https', ...pages })),
});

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
      ios: {
        // iOS 27 ends an app that does not take part in the life cycle of scenes.
        enableSceneSupport: true,
        ...(firebaseFiles && { useFrameworks: 'static' }),
      },
    },
  ],
  [
    'react-native-permissions',
    {
      iosPermissions: [
        'AppTrackingTransparency',
        'Bluetooth',
        'Camera',
        ...(hasIndoorMap ? ['LocationAlways'] : []),
        'LocationWhenInUse',
        'Notifications',
      ],
    },
  ],
  'expo-localization',
  './plugins/withBackupRules.ts',
  ['expo-camera', { recordAudioAndroid: false }],
  [
    'expo-location',
    {
      locationAlwaysPermission: false,
      locationAlwaysAndWhenInUsePermission: hasIndoorMap ? undefined : false,
    },
  ],
  // Otherwise a scan on Android finds nothing while the phone's location is switched off. The indoor map finds the
  // position by Bluetooth, and Android would keep the beacons from it.
  ['react-native-ble-manager', { neverForLocation: !hasIndoorMap }],
  './plugins/withCompileSdk.ts',
  './plugins/withAndroidResources.ts',
  './plugins/withCameraApp.ts',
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
if (signing.storeFile) plugins.push(['./plugins/withReleaseSigning.ts', signing]);
if (jpushKey) plugins.push(['./plugins/withJPush.ts', { appKey: jpushKey }]);

const BRANCH_PLUGIN = '@config-plugins/react-native-branch';
if (branchKey) plugins.push([BRANCH_PLUGIN, { apiKey: branchKey }], './plugins/withPatientLinks.ts');
// It is a module too, and would be linked without the library that it needs.
else plugins.push(['./plugins/withoutExpoModules.ts', [BRANCH_PLUGIN]]);

export default {
  name: 'Tarvo',
  slug: 'tarvo',
  scheme: 'tarvo',
  version: '2.2.0',
  icon: './assets/icon.png',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  experiments: { reactCompiler: true },
  locales: Object.fromEntries(
    LANGUAGES_CODES.map((language) => [
      language,
      { ios: promptsOf(require(`../i18n/locales/${language}/permissionPrompts.json`)) },
    ]),
  ),
  plugins,
  ios: {
    bundleIdentifier: APP_ID,
    buildNumber,
    appleTeamId: appleTeamId || undefined,
    associatedDomains: [...linkHosts, ...serviceLinkHosts].map((host) => `applinks:${host}`),
    googleServicesFile: firebaseFiles && `${firebaseFiles}/GoogleService-Info.plist`,
    entitlements: firebaseFiles
      ? { 'aps-environment': settings.isRelease ? 'production' : 'development' }
      : {},
    infoPlist: {
      ...(firebaseFiles && { UIBackgroundModes: ['remote-notification'] }),
      ...(nonExemptEncryption && { ITSAppUsesNonExemptEncryption: nonExemptEncryption === '1' }),
      // An opened notification asks whether the app's own links can be opened.
      LSApplicationQueriesSchemes: ['tarvo'],
      ...promptsOf(permissionTexts),
      // Off until the user has consented to tracking.
      FIREBASE_ANALYTICS_COLLECTION_ENABLED: false,
      NSAppTransportSecurity: { NSAllowsArbitraryLoads: !settings.isRelease },
    },
  },
  android: {
    package: APP_ID,
    versionCode: Number(buildNumber),
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: DARK_BLUE },
    googleServicesFile: firebaseFiles && `${firebaseFiles}/google-services.json`,
    // Every permission in the build is named here, or blocked where a library asks for more than the app uses.
    permissions: [
      ...(hasIndoorMap ? ['ACCESS_BACKGROUND_LOCATION'] : []),
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'ACCESS_NETWORK_STATE',
      'ACCESS_WIFI_STATE',
      // Up to Android 11, which ends an app that scans without them. The library's own list is not in its package.
      'BLUETOOTH',
      'BLUETOOTH_ADMIN',
      'CAMERA',
      'CHANGE_NETWORK_STATE',
      'CHANGE_WIFI_STATE',
      // Of the system library through which notifications are drawn.
      'FOREGROUND_SERVICE',
      'RECEIVE_BOOT_COMPLETED',
      'POST_NOTIFICATIONS',
      'WAKE_LOCK',
    ],
    blockedPermissions: [
      ...(hasIndoorMap ? [] : ['ACCESS_BACKGROUND_LOCATION']),
      'ACCESS_NOTIFICATION_POLICY',
      'GET_TASKS',
      'READ_PHONE_STATE',
      'SCHEDULE_EXACT_ALARM',
      'SYSTEM_ALERT_WINDOW',
    ],
    intentFilters: [
      opensPages(linkHosts.map((host) => ({ host, pathPrefix: '/apps' }))),
      // Apart, since Android would hold these to the path too.
      ...serviceLinkHosts.map((host) => opensPages([{ host }])),
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
} satisfies ExpoConfig;
