// Which way imports lean: root → modules → flows → components → services → platform, and whatever
// all may name lies below: routes, records, theme, settings.

const layers = ['root|gallery', 'modules', 'flows', 'components', 'services', 'platform'];
const ground = ['routes', 'records', 'theme', 'settings'];

const nativeLibraries = [
  '@?expo[-/]',
  '@react-native-',
  '@microsoft/',
  'react-native-(?!(paper|svg|safe-area-context|gesture-handler|tab-view)/)',
  // What browsers have in their place.
  'lottie-',
  'leaflet/',
  'pdfjs-dist/',
  '@zxing/',
];

/** Nothing imports from a layer above its own. */
const upwards = layers.slice(1).map((layer, index) => ({
  name: `${layer}-look-down`,
  severity: 'error',
  from: { path: `^src/${layer}/` },
  to: { path: `^src/(${layers.slice(0, index + 1).join('|')})/` },
}));

/** @type {import('dependency-cruiser').IConfiguration} */
module.exports = {
  forbidden: [
    ...upwards,
    {
      name: 'ground-stands-alone',
      comment: 'What everything may name knows nothing of what names it.',
      severity: 'error',
      from: { path: `^src/(${ground.join('|')})/` },
      to: { path: '^src/', pathNot: `^src/(${ground.join('|')})/` },
    },
    {
      name: 'platform-stands-alone',
      comment: 'The platform knows nothing of the app but its build settings and records.',
      severity: 'error',
      from: { path: '^src/platform/' },
      to: { path: '^src/', pathNot: '^src/(platform|settings|records)/' },
    },
    {
      name: 'features-by-their-index',
      comment:
        'A feature offers others what its index.ts names; what two need on their own is a flow.',
      severity: 'error',
      from: { path: '^src/modules/([^/]+)/' },
      to: { path: '^src/modules/', pathNot: '^src/modules/($1/|[^/]+/index\\.ts$)' },
    },
    {
      name: 'no-circle',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    },
    {
      name: 'no-circle-of-folders',
      severity: 'error',
      scope: 'folder',
      from: { path: '^src/((services|components|platform|flows|modules)/[^/]+|root|gallery)$' },
      to: { circular: true },
    },
    {
      name: 'native-libraries-behind-platform',
      comment:
        'What the phone gives is reached through src/platform; only libraries that draw are used directly.',
      severity: 'error',
      from: { path: '^src/(?!platform/|settings/)' },
      to: { path: `node_modules/(${nativeLibraries.join('|')})` },
    },
    {
      name: 'analytics-without-secrets',
      comment:
        'Events go through services/analytics, which takes passwords, tokens and card numbers out of them.',
      severity: 'error',
      from: { path: '^src/', pathNot: '^src/(services|platform)/analytics/' },
      to: { path: '^src/platform/analytics/' },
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
