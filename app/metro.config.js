const { getDefaultConfig } = require('expo/metro-config');

// React Native's `fetch` in place of Expo's, which on Android takes an answer that breaks off for a whole one.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const config = getDefaultConfig(__dirname);

// The settings are compiled into the cached modules, so other settings need another cache.
const givenSettings = Object.entries(process.env).filter(
  ([name, value]) => name.startsWith('EXPO_PUBLIC_') && value,
);
config.cacheVersion += givenSettings.sort().join();

module.exports = config;
