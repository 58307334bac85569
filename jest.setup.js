jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);

// The browser's cipher and a store in memory stand in for the phone's.
globalThis.crypto ??= require('node:crypto').webcrypto;
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () =>
  jest.requireActual('expo-crypto/build/aes/ExpoCryptoAES.web'),
);
jest.mock('expo-secure-store', () => {
  const entries = new Map();
  return {
    getItemAsync: async (key) => entries.get(key) ?? null,
    setItemAsync: async (key, value) => void entries.set(key, value),
  };
});

jest.mock('react-native-keyboard-controller', () =>
  jest.requireActual('react-native-keyboard-controller/jest'),
);

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

// In a build for the real servers, the stand-in for the analytics services tells nobody.
jest.mock('@/platform/telemetry/telemetry', () => ({
  telemetry: jest.requireActual('@/platform/telemetry/standInTelemetry').standInTelemetry,
}));
