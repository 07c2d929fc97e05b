// Which folders of src may import which others. Each layer may import only from the layers after it:
// root → modules → flows → components → services → platform. All of them may import from routes,
// records, theme and settings.

const layers = ['root|gallery', 'modules', 'flows', 'components', 'services', 'platform'];
/**
 * The names are joined into one pattern, `^src/(routes|records|theme|settings)/`, which
 * ground-stands-alone uses both for who imports and for what is let through. So these folders may
 * import each other, but no layer. A folder added here gets both at once, but the platform stays
 * closed to it until platform-stands-alone names it too, because that rule spells out its own
 * exceptions.
 */
const ground = ['routes', 'records', 'theme', 'settings'];

const nativeLibraries = [
  '@?expo[-/]',
  '@react-native-',
  '@microsoft/',
  'react-native-(?!(paper|svg|safe-area-context|gesture-handler|tab-view)/)',
  // The libraries that take the place of native libraries in browsers.
  'lottie-',
  'leaflet/',
  'pdfjs-dist/',
  '@zxing/',
];

/** Forbids each layer to import from the layers above it. */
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
      comment: 'Routes, records, theme and settings import nothing from the other folders of src.',
      severity: 'error',
      from: { path: `^src/(${ground.join('|')})/` },
      to: { path: '^src/', pathNot: `^src/(${ground.join('|')})/` },
    },
    {
      name: 'platform-stands-alone',
      comment: 'Of the other folders of src, the platform imports only settings and records.',
      severity: 'error',
      from: { path: '^src/platform/' },
      to: { path: '^src/', pathNot: '^src/(platform|settings|records)/' },
    },
    {
      name: 'features-by-their-index',
      comment:
        'Import only from the index.ts of another feature. Code that several features share belongs in flows.',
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
        'Use native libraries through src/platform. Only libraries that draw may be imported directly.',
      severity: 'error',
      from: { path: '^src/(?!platform/|settings/)' },
      to: { path: `node_modules/(${nativeLibraries.join('|')})` },
    },
    {
      name: 'analytics-without-secrets',
      comment:
        'Send events through services/analytics, which removes passwords, tokens and card numbers.',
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
