const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The settings are compiled into the cached modules, so other settings need another cache.
const givenSettings = Object.entries(process.env).filter(
  ([name, value]) => name.startsWith('EXPO_PUBLIC_') && value,
);
config.cacheVersion += givenSettings.sort().join();

if (process.env.METRO_WORKERS) config.maxWorkers = Number(process.env.METRO_WORKERS);

module.exports = config;
