const { loadSettings } = require('./scripts/settings.cjs');

loadSettings({ example: true });

/** Unit tests run with the phone's file suffixes and with every port's fake in the port's place. */
module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['<rootDir>/src/test/setup.ts'],
  // a busy machine is slow, not broken
  testTimeout: 30_000,
  maxWorkers: '50%',
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}', '<rootDir>/sandbox/**/*.test.ts'],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native|expo|@expo|react-navigation|@react-navigation|immer|@reduxjs|react-redux|date-fns|@mdi))',
  ],
  moduleNameMapper: {
    '^@/platform/([a-z-]+)$': '<rootDir>/src/platform/$1/fake',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
};
