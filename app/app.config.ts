import 'tsx/cjs';
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { ExpoConfig } from 'expo/config';

// `expo export` reads this file before it loads .env, and the settings are evaluated only once.
const envFile = join(__dirname, '.env');
if (existsSync(envFile)) process.loadEnvFile(envFile);

// Reading the settings fails the build when a release lacks one.
const { settings }: typeof import('@tarvo/settings') = require('@tarvo/settings');

const APP_ID = 'example.tarvo.app';
const DARK_BLUE = '#0E2A5C';
const firebaseFiles = process.env.EXPO_PUBLIC_FIREBASE_FILES;
const { branchKey, outdoorMapKey } = settings.optional;

const linkHosts = settings.links.origins.map((origin) => new URL(origin).hostname);

const IOS_PERMISSION_TEXTS = {
  NSBluetoothAlwaysUsageDescription:
    'Tarvo uses Bluetooth to talk to your baggage tag and to find your way indoors.',
  NSCameraUsageDescription:
    'Tarvo uses the camera to scan boarding passes, baggage tags, receipts and passports.',
  NSFaceIDUsageDescription: 'Tarvo uses Face ID to protect your travel documents.',
  NSLocationWhenInUseUsageDescription: 'Tarvo uses your location to guide you through the airport.',
  NSLocationAlwaysAndWhenInUseUsageDescription:
    'Tarvo uses your location to welcome you when you reach the airport.',
  NSUserTrackingUsageDescription: 'Tarvo uses this to learn how the app is used and to improve it.',
};

const plugins: NonNullable<ExpoConfig['plugins']> = [
  ['expo-splash-screen', { image: './assets/splash-icon.png', imageWidth: 120, backgroundColor: '#FFFFFF' }],
  [
    'expo-build-properties',
    {
      android: { usesCleartextTraffic: !settings.isRelease },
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
  ['./plugins/withPush.ts', { jpushKey: settings.optional.jpushKey }],
  'react-native-wifi-reborn',
];
if (firebaseFiles) {
  plugins.push(
    '@react-native-firebase/app',
    '@react-native-firebase/crashlytics',
    '@react-native-firebase/messaging',
    '@react-native-firebase/perf',
  );
}
if (outdoorMapKey) {
  plugins.push([
    'react-native-maps',
    { androidGoogleMapsApiKey: outdoorMapKey, iosGoogleMapsApiKey: outdoorMapKey },
  ]);
}
if (branchKey) plugins.push(['@config-plugins/react-native-branch', { apiKey: branchKey }]);

export default {
  name: 'Tarvo',
  slug: 'tarvo',
  scheme: 'tarvo',
  version: '2.2.0',
  icon: './assets/icon.png',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  experiments: { reactCompiler: true },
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
      ...IOS_PERMISSION_TEXTS,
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
      'BLUETOOTH_CONNECT',
      'BLUETOOTH_SCAN',
      'CAMERA',
      'POST_NOTIFICATIONS',
    ],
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
