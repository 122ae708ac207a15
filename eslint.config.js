/**
 * Sets the lint rules for the app, its server and its browser tests. The first part builds two
 * lists: names from react-native that have a replacement, and zones that say which folder may not
 * import from which. The exported array then applies them by file pattern. Later entries override
 * earlier ones for the same rule, so the exceptions for native code, tests and the text components
 * have to stay below the entry for src.
 */
const { readdirSync } = require('node:fs');

const expo = require('eslint-config-expo/flat');

/**
 * Makes one entry for no-restricted-imports. The entries share the module name but have messages
 * of their own, so importing Alert points to AlertUtils, while names outside the lists pass.
 */
const kitInstead = (names, message) => ({ name: 'react-native', importNames: names, message });

/** The toolkit's own pieces that the app replaces, because they differ between phones and browsers. */
const toolkit = [
  kitInstead(['Text', 'TextInput'], 'Use the kit: @/components/text.'),
  kitInstead(['Platform'], 'Ask globals.__IS_ANDROID__, or give the module a version under src/native.'),
  kitInstead(['Alert'], 'Use AlertUtils.'),
  kitInstead(['ToastAndroid'], 'Use ToastUtils.'),
  kitInstead(['BackHandler'], 'Use @/native/input/backKey, or ignoreBack of the screen.'),
  kitInstead(['RefreshControl'], 'Use the ListView of the kit.'),
];

/** Imports run one way: shell, pages, components, services, native; all may import the base. */
const folders = ['native', 'services', 'components', 'pages', 'shell'];
/**
 * A target may not import from the folders after it in the list. For services at level 1 these are
 * components, pages and shell. The last folder, shell, has none after it and gets no zone.
 */
const oneWay = folders.slice(0, -1).map((folder, level) => ({
  target: `./src/${folder}`,
  from: folders.slice(level + 1).map((above) => `./src/${above}`),
  message: 'Imports run one way: shell, pages, components, services, native.',
}));

/** Areas don't know one another; the gallery shows pieces of all. */
const apart = readdirSync('src/pages')
  .filter((area) => area !== 'gallery')
  .map((area) => ({
    target: `./src/pages/${area}`,
    from: './src/pages',
    except: [`./${area}`],
    message: 'No area imports another: what two need moves to components or services.',
  }));

/**
 * The zone for base leaves out the first folder, so base may import from native but not from the
 * four others. The areas come from reading src/pages when the configuration loads: a new folder
 * there gets its zone without a change here, and the path counts from the directory in which
 * ESLint is started.
 */
const zones = [
  ...oneWay,
  ...apart,
  { target: './src/base', from: folders.slice(1).map((above) => `./src/${above}`) },
];

// An entry with nothing but ignores holds for the whole run. When two entries set the same rule
// with options for one file, the later options replace the earlier ones instead of adding to them,
// so a further no-restricted-syntax entry for files under src would have to repeat the selectors.
// The width selector meets a value such as 100 / 3 written inside a template string.
module.exports = [
  { ignores: ['**/dist', '.expo', '.cache', 'node_modules', 'android', 'ios', 'test-results'] },
  ...expo,
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      'import/order': 'off',
      // Dynamic imports, by which the route table names the screens, close no circle.
      'import/no-cycle': ['error', { allowUnsafeDynamicCyclicDependency: true }],
      'no-console': 'error',
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      'react/display-name': 'off',
    },
  },
  {
    files: ['src/**'],
    rules: {
      'no-restricted-imports': ['error', { paths: toolkit }],
      'import/no-restricted-paths': ['error', { zones }],
      'no-restricted-syntax': [
        'error',
        {
          selector:
            'JSXOpeningElement:has(> JSXAttribute[name.name="horizontal"]):not(:has(> JSXAttribute[name.name="nestedScrollEnabled"]))[name.name=/^(ScrollView|FlatList)$/]',
          message: 'With nestedScrollEnabled, or Android leaves every swipe to the pager around it.',
        },
        ...[
          'JSXOpeningElement[name.name=/(Text|Image|Icon)$/] > JSXAttribute[name.name="pointerEvents"]',
          'ObjectExpression:has(> Property[key.name=/^(color|fontSize|textAlign|resizeMode)$/]) > Property[key.name="pointerEvents"]',
        ].map((selector) => ({ selector, message: 'Android heeds pointerEvents on views only: put a View around it.' })),
        {
          selector: 'Property[key.name="width"] > TemplateLiteral > BinaryExpression[operator="/"][left.value=100]',
          message: 'Cells that fill a row exactly wrap by rounding on phones: use cellShare.',
        },
        {
          selector: 'JSXAttribute[name.name="adjustsFontSizeToFit"]',
          message: 'Use FittedText or PriceText: with a fixed line height an iPhone shrinks a text to 4 points.',
        },
      ],
    },
  },
  { files: ['src/native/**'], rules: { 'no-restricted-imports': 'off' } },
  { files: ['src/**/*.{test,fixture}.*'], rules: { 'import/no-restricted-paths': 'off' } },
  { files: ['src/components/text/**'], rules: { 'no-restricted-imports': 'off' } },
  { files: ['server/**', 'scripts/**'], rules: { 'no-console': 'off' } },
  {
    files: ['server/**'],
    ignores: ['server/clock.ts', '**/*.test.ts'],
    rules: {
      'no-restricted-syntax': [
        'error',
        ...['CallExpression[callee.object.name="Date"][callee.property.name="now"]', 'NewExpression[callee.name="Date"][arguments.length=0]'].map(
          (selector) => ({ selector, message: 'The server has a clock of its own: clock.ts.' }),
        ),
      ],
    },
  },
  {
    files: ['e2e/**'],
    rules: {
      'react-hooks/rules-of-hooks': 'off',
      'no-restricted-syntax': [
        'error',
        {
          selector: 'CallExpression[callee.property.name="waitForTimeout"]',
          message: 'Wait for what shows, or let the page\'s time pass: page.clock.runFor.',
        },
      ],
    },
  },
];
