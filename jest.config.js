// Dates are shown in the device's time zone; most users live in this one.
process.env.TZ = 'America/Sao_Paulo';

/** Runs on the phone's component tree, with the browser's side of `src/platform`. */
const app = {
  displayName: 'app',
  preset: 'jest-expo/ios',
  testEnvironment: '<rootDir>/test/environment.js',
  setupFiles: ['<rootDir>/test/setup.ts'],
  setupFilesAfterEnv: ['<rootDir>/test/patience.ts'],
  testMatch: ['<rootDir>/{src,test}/**/*.test.{ts,tsx}'],
  moduleNameMapper: {
    '^@/platform/map$': '<rootDir>/test/map.tsx',
    '^@/platform/([^/]+)$': [
      '<rootDir>/src/platform/$1/index.ts',
      '<rootDir>/src/platform/$1/index.tsx',
    ],
    '^./openQueries$': '<rootDir>/test/openQueries.ts',
    '/browserFiles$': '<rootDir>/test/browserFiles.ts',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  transform: { '\\.mjs$': 'babel-jest' },
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native|expo|@expo|react-navigation|@react-navigation|lucide-react-native|@noble|gql\\.tada|uuid|rxjs|@apollo)|\\.pnpm)',
  ],
};

/** Run in Node.js, as they do in earnest. */
const sandbox = {
  displayName: 'sandbox',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/sandbox/**/*.test.ts', '<rootDir>/*.test.ts'],
  transform: {
    '\\.ts$': ['babel-jest', { caller: { name: 'metro', isServer: true, platform: 'web' } }],
  },
};

// A busy machine takes its time, above all for the first test of a file.
module.exports = { projects: [app, sandbox], testTimeout: 600_000 };
