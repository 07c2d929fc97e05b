/*
 * Gives the tests app settings that lead to the sandbox's address, and a `localStorage` that lives
 * in memory.
 */
import { sandboxSettings } from '../sandbox/settings';
import { MemoryStorage } from './MemoryStorage';

jest.mock('expo-constants', () => ({
  __esModule: true,
  default: {
    expoConfig: {
      version: '5.16.16',
      extra: { settings: mockSettings(), deviceSimulatorUrl: '' },
    },
  },
}));

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outside names such as this one
 * only if they begin with `mock`.
 */
function mockSettings() {
  return sandboxSettings('http://sandbox.test');
}

Object.defineProperty(globalThis, 'localStorage', { value: new MemoryStorage(), writable: true });
