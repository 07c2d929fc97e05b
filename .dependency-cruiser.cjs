// Which way imports lean: app → modules → flows → components → roles → platform.
// Leaf files (route tables, schemas, constants, types) may be taken from anywhere.

const leaves = [
  '^src/modules/(routes|types|constants)\\.ts$',
  '^src/modules/[^/]+/(routes|types|constants)\\.ts$',
  '^src/flows/[^/]+/(types|constants)\\.ts$',
  '^src/theme/',
];
const upper = (layers) => `^src/(${layers})/`;
const roles = '^src/(?!app/|modules/|flows/|components/|platform/)[^/]+/';

/** @type {import('dependency-cruiser').IConfiguration} */
module.exports = {
  forbidden: [
    {
      name: 'no-circle',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    },
    {
      name: 'modules-not-app',
      severity: 'error',
      from: { path: upper('modules|flows|components') },
      to: { path: upper('app') },
    },
    {
      name: 'flows-not-modules',
      severity: 'error',
      from: { path: upper('flows') },
      to: { path: upper('modules'), pathNot: leaves },
    },
    {
      name: 'components-not-flows',
      severity: 'error',
      from: { path: upper('components') },
      to: { path: upper('modules|flows'), pathNot: leaves },
    },
    {
      name: 'roles-not-views',
      severity: 'error',
      from: { path: roles },
      to: { path: upper('app|modules|flows|components'), pathNot: leaves },
    },
    {
      name: 'platform-stands-alone',
      comment: 'The platform knows nothing of the app but its build settings.',
      severity: 'error',
      from: { path: upper('platform') },
      to: { path: '^src/', pathNot: '^src/(platform|settings)/' },
    },
    {
      name: 'leaves-import-leaves',
      severity: 'error',
      from: { path: leaves.slice(0, 3) },
      to: { path: '^src/', pathNot: leaves },
    },
    {
      name: 'native-libraries-behind-platform',
      comment: 'What the phone gives is reached through src/platform.',
      severity: 'error',
      from: { path: '^src/(?!platform/)' },
      to: {
        path: 'node_modules/(@react-native-firebase|@react-native-async-storage|@react-native-community/netinfo|@microsoft/react-native-clarity|react-native-webview|lottie-react-native|expo-(application|auth-session|camera|clipboard|device|document-picker|file-system|image-manipulator|image-picker|local-authentication|secure-store|splash-screen|sqlite|store-review|web-browser))/',
      },
    },
    {
      name: 'app-knows-no-sandbox',
      severity: 'error',
      from: { path: '^src/' },
      to: { path: '^(sandbox|e2e|scripts|test)/' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '\\.test\\.tsx?$' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: {
      exportsFields: ['exports'],
      conditionNames: ['react-native', 'import', 'require', 'default'],
      extensions: ['.ts', '.tsx', '.js', '.mjs', '.json'],
    },
  },
};
