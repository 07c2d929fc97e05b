// The app shows dates in the phone's time zone. Most users live in this time zone.
process.env.TZ = 'America/Sao_Paulo';

/** The app's tests use React Native's components, but the browser's files of `src/platform`. */
const app = {
  displayName: 'app',
  preset: 'jest-expo/ios',
  testEnvironment: '<rootDir>/test/environment.js',
  setupFiles: ['<rootDir>/test/setup.ts'],
  setupFilesAfterEnv: ['<rootDir>/test/patience.ts', '<rootDir>/test/clock.ts'],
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

/** The tests of the outside services and the commands, which always run in Node.js. */
const sandbox = {
  displayName: 'sandbox',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/{sandbox,scripts}/**/*.test.ts', '<rootDir>/*.test.ts'],
  transform: {
    '\\.ts$': ['babel-jest', { caller: { name: 'metro', isServer: true, platform: 'web' } }],
  },
};

// The time limit is long because tests can be slow on a busy machine, above all a file's first test.
module.exports = { projects: [app, sandbox], testTimeout: 600_000 };
