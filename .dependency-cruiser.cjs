/**
 * Builds the rule set with which dependency-cruiser decides who may import whom in this
 * repository. The tables at the top are plain data: what each layer may use, an ordered list of
 * the folders of `packages/core`, and the device libraries, worked out from the dependencies of
 * the platform package. The export turns the layers and the core folders into one rule each and
 * adds rules written by hand, all of severity `error`. A new folder of `packages/core` has to be
 * entered in its list, at the right position, or `core-folders-have-a-place` rejects imports from
 * it.
 */
const { dependencies } = require('./packages/platform/package.json');

/** What the ports use like everybody else. */
const FOR_ALL =
  /^(@tarvo\/.+|@noble\/ciphers|es-toolkit|expo|react|react-dom|react-native|react-native-(reanimated|safe-area-context|svg|worklets))$/;
/** Libraries that touch the device or a vendor's service. Only a port may import them. */
const DEVICE_LIBRARIES = Object.keys(dependencies).filter((name) => !FOR_ALL.test(name));

/** What each layer may import, besides itself. */
const LAYERS = {
  'app/features': ['packages/(ui|core|api|platform|settings|wallet-core|wallet-ui)', 'i18n'],
  'packages/ui': ['packages/(core|api|platform|settings)', 'i18n'],
  'packages/core': ['packages/(api|platform|settings|wallet-core)', 'i18n'],
  'packages/wallet-ui': ['packages/(wallet-core|platform)'],
  'packages/wallet-core': ['packages/platform'],
  'packages/platform': ['packages/settings'],
  'packages/api': [],
  'packages/settings': [],
  i18n: [],
  sandbox: ['packages/(api|settings)'],
};

/** A folder of `packages/core` may import those named before it, so that no two can import each other. */
const CORE_FOLDERS = [
  // The foundation, which knows nothing of an airport.
  ...['storage', 'logging', 'links', 'text', 'lists', 'navigation', 'device', 'language', 'dates'],
  ...['auth', 'analytics', 'http', 'startup', 'browser'],
  // The airport, under `domains`.
  ...['map', 'content', 'timetables', 'flights', 'schedules', 'tags', 'bookmarks', 'inbox', 'notifications'],
  ...['booking', 'parking', 'valet', 'member', 'shops', 'transport', 'search', 'home', 'feedback', 'rewards'],
  ...['wallet', 'chat'],
];
/**
 * Gives one pattern for several folders: `auth` and `http` become
 * `^packages/core/(domains/)?(auth|http)/`. The closing slash makes the whole folder name count,
 * so `text` does not also match a folder `textures`.
 */
const coreFolders = (names) => `^packages/core/(domains/)?(${names.join('|')})/`;

/**
 * Stands as `pathNot` on the importing side of a rule, which frees test files from that rule. The
 * backslashes are doubled because the string is compiled to a pattern later.
 */
const TEST = '\\.test\\.tsx?$';
/**
 * `from` describes the importing file and `to` the imported one; an import breaks the rule when it
 * matches both. An empty object matches everything.
 */
const forbid = (name, from, to) => ({ name, severity: 'error', from, to });

// For a layer, `to` covers the project's own folders except the layer and its allowed ones, so
// `packages/wallet-ui` may import `packages/platform` but not `packages/core`. For a core folder,
// the slice ends with the folder itself: `logging`, at position 1, may import `storage` and
// `logging`. In the rule for car park and valet, `$2` is the second group matched in `from`, so
// `parking` reaches only `parking`. `forbid` takes no scope, which is why the last `map` adds it
// to the one rule that compares folders.
module.exports = {
  forbidden: [
    forbid('no-cycles', {}, { circular: true }),
    forbid('resolvable', {}, { couldNotResolve: true }),
    ...Object.entries(LAYERS).map(([layer, allowed]) =>
      forbid(
        `imports-of-${layer.replace('/', '-')}`,
        { path: `^${layer}/`, pathNot: TEST },
        { path: '^(app|packages|i18n|sandbox)/', pathNot: `^(${[layer, ...allowed].join('|')})/` },
      ),
    ),
    ...CORE_FOLDERS.map((name, position) =>
      forbid(
        `imports-of-core-${name}`,
        { path: coreFolders([name]), pathNot: TEST },
        { path: '^packages/core/.+/', pathNot: coreFolders(CORE_FOLDERS.slice(0, position + 1)) },
      ),
    ),
    forbid(
      'core-folders-have-a-place',
      {},
      { path: '^packages/core/.+/', pathNot: coreFolders(CORE_FOLDERS) },
    ),
    // What they share lies in `booking`.
    forbid(
      'car-park-and-valet-apart',
      { path: '^(app/features|packages/core/domains)/(parking|valet)/', pathNot: TEST },
      { path: '^(app/features|packages/core/domains)/(parking|valet)/', pathNot: '/$2/' },
    ),
    forbid(
      'no-cycles-between-features',
      { path: '^app/features/[^/]+$' },
      { path: '^app/features/[^/]+$', circular: true },
    ),
    forbid(
      'device-libraries-in-ports-only',
      { pathNot: '^(packages/platform|testing)/' },
      { path: `node_modules/(${DEVICE_LIBRARIES.join('|')})/` },
    ),
    // An alert that comes late stays away from the page that the traveller has gone on to.
    forbid(
      'screens-alert-through-useAlerts',
      { path: '^app/features/', pathNot: TEST },
      { path: '^packages/platform/alerts/index' },
    ),
    forbid(
      'wallet-through-its-entry-points',
      { path: '^(app|packages/(ui|core))/', pathNot: TEST },
      { path: '^packages/wallet-(core|ui)/', pathNot: '^packages/wallet-(core|ui)/index\\.ts$' },
    ),
    forbid(
      'simulator-in-the-browser-only',
      { path: '^(app|packages|i18n)/', pathNot: ['\\.web\\.tsx?$', '^packages/platform/simulator/', TEST] },
      { path: ['^packages/platform/simulator/', '^packages/.*\\.web\\.tsx?$'] },
    ),
    forbid(
      'no-test-code-in-the-app',
      { path: '^(app|packages|i18n)/', pathNot: TEST },
      { path: '^(sandbox|testing)/' },
    ),
  ].map((rule) => (rule.name === 'no-cycles-between-features' ? { ...rule, scope: 'folder' } : rule)),
  options: {
    doNotFollow: { path: ['node_modules', '/generated/'] },
    exclude: { path: '^app/(dist|android|ios)/' },
    tsPreCompilationDeps: true,
    enhancedResolveOptions: {
      exportsFields: ['exports'],
      conditionNames: ['react-native', 'import', 'require', 'node', 'default', 'types'],
      mainFields: ['react-native', 'module', 'main', 'types'],
    },
  },
};
