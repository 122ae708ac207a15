const expo = require('eslint-config-expo/flat');

const kitInstead = (names, message) => ({ name: 'react-native', importNames: names, message });

/** The toolkit's own pieces that the app replaces, because they differ between phones and browsers. */
const toolkit = [
  kitInstead(['Text', 'TextInput'], 'Use the kit: @/components/text.'),
  kitInstead(['Platform'], 'Ask globals.__IS_ANDROID__, or give the module a version under src/native.'),
  kitInstead(['Alert'], 'Use AlertUtils.'),
  kitInstead(['ToastAndroid'], 'Use ToastUtils.'),
  kitInstead(['BackHandler'], 'Use @/native/backKey, or ignoreBack of the screen.'),
  kitInstead(['RefreshControl'], 'Use the ListView of the kit.'),
];

/** Imports run one way: pages, components, services, native. Only the route table names screens. */
const towards = (...patterns) => [
  'error',
  { paths: toolkit, patterns: [{ group: patterns, message: 'Imports run one way here.' }] },
];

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
  { files: ['src/pages/**'], rules: { 'no-restricted-imports': ['error', { paths: toolkit }] } },
  { files: ['src/shell/**'], rules: { 'no-restricted-imports': ['error', { paths: toolkit }] } },
  { files: ['src/components/**'], rules: { 'no-restricted-imports': towards('@/pages/*') } },
  {
    files: ['src/services/**'],
    rules: { 'no-restricted-imports': towards('@/pages/*', '@/components/*') },
  },
  {
    files: ['src/native/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        { patterns: [{ group: ['@/pages/*', '@/components/*', '@/services/*'], message: 'Imports run one way here.' }] },
      ],
    },
  },
  { files: ['src/components/text/**'], rules: { 'no-restricted-imports': 'off' } },
  { files: ['server/**', 'scripts/**'], rules: { 'no-console': 'off' } },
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
