require('./loadEnvFile');

const FIREBASE = ['app', 'analytics', 'crashlytics', 'messaging', 'perf'].map(
  (name) => `@react-native-firebase/${name}`,
);

/** A service without its settings is left out of the native build, and its port falls back to a stand-in. */
const leftOut = [
  ...(process.env.EXPO_PUBLIC_FIREBASE_FILES ? [] : FIREBASE),
  ...(process.env.EXPO_PUBLIC_BRANCH_KEY ? [] : ['react-native-branch']),
  ...(process.env.EXPO_PUBLIC_JPUSH_KEY ? [] : ['jcore-react-native', 'jpush-react-native']),
];

module.exports = {
  dependencies: {
    // Android takes a pass by a link.
    'react-native-wallet-manager': { platforms: { android: null } },
    // Only Android phones lack the first push service.
    'jcore-react-native': { platforms: { ios: null } },
    'jpush-react-native': { platforms: { ios: null } },
    ...Object.fromEntries(leftOut.map((name) => [name, { platforms: { android: null, ios: null } }])),
  },
};
