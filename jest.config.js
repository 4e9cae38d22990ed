const preset = require('jest-expo/jest-preset');

// The phone of every test is abroad, in the same zone on every machine.
process.env.TZ = 'UTC';

const babel = {
  presets: ['babel-preset-expo'],
  plugins: ['@babel/plugin-transform-dynamic-import'],
  // As Metro calls it, so that components are compiled here as they are in the app.
  caller: { name: 'metro', bundler: 'metro', platform: 'ios', supportsReactCompiler: true },
};

/** Published as ES modules or with Flow types, so Jest has to compile them. */
const UNCOMPILED = [
  '@?react-native[^/]*',
  '@?expo[^/]*',
  '@react-navigation',
  'standard-navigation',
  '@gorhom',
  '@?firebase',
  '@preeternal',
  'jpush-react-native',
  'lottie-react-native',
  '@native-html',
  '@noble',
  'lucide-react-native',
  'hono',
  'jotai',
  'i18next',
  'react-i18next',
  'linkify-it',
  'uc.micro',
  'markdown-it[^/]*',
  'get-east-asian-width',
  'mdurl',
  'entities',
  'stringify-entities',
  'character-entities[^/]*',
  'uuid',
];

module.exports = {
  ...preset,
  roots: ['app', 'packages', 'i18n', 'sandbox', 'testing'].map((folder) => `<rootDir>/${folder}`),
  modulePathIgnorePatterns: ['<rootDir>/app/(dist|android|ios)/'],
  testMatch: ['**/*.test.ts?(x)'],
  testEnvironment: '<rootDir>/testing/environment.js',
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    '^@gorhom/bottom-sheet$': '<rootDir>/testing/bottomSheet.tsx',
  },
  resolver: '<rootDir>/testing/resolver.js',
  transform: { ...preset.transform, '\\.[jt]sx?$': ['babel-jest', babel], '\\.mjs$': ['babel-jest', babel] },
  transformIgnorePatterns: [
    `/node_modules/(?!(${UNCOMPILED.join('|')})/)`,
    ...preset.transformIgnorePatterns.slice(1),
  ],
  setupFiles: [...preset.setupFiles, 'react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['<rootDir>/testing/setup.ts'],
  testTimeout: 60_000,
  // The system may take longer to end so large a worker than Jest waits, which then says that it "failed to exit
  // gracefully". With --workerIdleMemoryLimit=300MB, which is slower, it says so only of a real leak.
  workerIdleMemoryLimit: '1GB',
};
