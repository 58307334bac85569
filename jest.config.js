const transformed = [
  '((jest-)?react-native|@react-native(-community)?)',
  'country-flag-icons',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  '@react-navigation/.*',
  'react-redux',
  'redux',
  'redux-thunk',
];

const moduleNameMapper = { '^@/(.*)$': '<rootDir>/src/$1' };

/** Platform checks are settled while a test is compiled, so each platform is a project. */
const project = (platform, options) => ({
  displayName: platform,
  preset: `jest-expo/${platform}`,
  resolver: 'react-native-worklets/jest/resolver',
  setupFiles: ['react-native-gesture-handler/jestSetup', './jest.setup.js'],
  moduleNameMapper,
  transformIgnorePatterns: [`/node_modules/(?!(.pnpm|${transformed.join('|')}))`],
  ...options,
});

const ELSEWHERE = ['/node_modules/', '/dist/', '<rootDir>/e2e/', '<rootDir>/sandbox/'];

/** @type {import('jest').Config} */
module.exports = {
  // A busy computer takes long to compile what a test loads.
  testTimeout: 60_000,
  projects: [
    project('ios', {
      testPathIgnorePatterns: [...ELSEWHERE, '\\.(android|web)\\.test\\.'],
    }),
    project('android', { testMatch: ['**/*.android.test.ts?(x)'] }),
    project('web', { testMatch: ['**/*.web.test.ts?(x)'] }),
    { displayName: 'sandbox', roots: ['<rootDir>/sandbox'], moduleNameMapper },
  ],
};
