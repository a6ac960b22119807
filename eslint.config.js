const js = require('@eslint/js')
const reactHooks = require('eslint-plugin-react-hooks')
const tseslint = require('typescript-eslint')

// Ours set font, colour, direction and what readers say.
const kit = {
  name: 'react-native',
  importNames: ['Text', 'TextInput', 'Modal', 'ActivityIndicator'],
  message: 'Take it from src/shared/components.',
}

// These do nothing in the browser, and tests cannot steer them there.
const facilities = {
  name: 'react-native',
  importNames: [
    'Alert',
    'AppState',
    'BackHandler',
    'Linking',
    'NativeModules',
    'PermissionsAndroid',
    'Share',
  ],
  message: 'Go through src/platform.',
}

const nativePackages = {
  regex: '^(expo(-|$)|@expo/|@react-native-|react-native-)',
  message: 'Native packages are imported in src/platform only.',
}

// A text in the code is missing in the other language, or translated twice.
const texts = ['Literal[value=/[\\u0620-\\u064A]{2}/]', 'JSXText[value=/[A-Za-z]{2}/]'].map(
  (selector) => ({ selector, message: "Texts live in src/i18n: t('General.Close')." }),
)

// Hermes runs the client on phones, and not every version of it has these. Each ends the app there.
// Remove what ours surely has.
const unknownToPhones = [
  {
    selector: "MemberExpression[property.name='toSorted']",
    message: 'Not every phone has toSorted: [...rows].sort().',
  },
  {
    selector: ':matches(Literal[regex.flags=/v/], [callee.name=RegExp][arguments.1.value=/v/])',
    message: 'Phones know no expressions with the flag v: take u.',
  },
  {
    selector: 'Literal[regex.pattern=/[(][?]-?[ims]/]',
    message: 'Phones know no flags for a part of an expression, such as (?i:…).',
  },
  {
    selector: 'Literal[regex.pattern=/[(][?]<(\\w+)>.*[(][?]<\\1>/]',
    message: 'Phones know no two groups of the same name in an expression.',
  },
]

// It would be sent though the step refuses a second press, and could be cancelled meanwhile.
const begunCall = {
  selector:
    ":function > Identifier.params > TSTypeAnnotation > TSTypeReference[typeName.name='Promise']:has(TSTypeReference[typeName.name='Answer'])",
  message: 'A step has to begin the call itself: take a function, () => Promise<Answer>.',
}

// The phone may be in another time zone than the server, which counts days by Jordan's clock.
const phoneTime = {
  selector:
    ':matches(CallExpression[callee.name=dayjs], NewExpression[callee.name=Date])[arguments.length=0]',
  message: "Take jordanNow() for the server's day. For the phone's own time: new Date(Date.now()).",
}

// A list that is still on its way, or got lost, would count as an empty one.
const unread = [
  {
    selector:
      "LogicalExpression[operator='??'][right.type='ArrayExpression']:has(Identifier[name=/^(data|dataOf|known)$/])",
    message: 'Undefined means that nothing was read, not that there is nothing: keep it undefined.',
  },
  {
    selector:
      "VariableDeclarator[init.operator='??']:has(AssignmentPattern):has(Identifier[name=/^(data|dataOf|known)$/])",
    message: 'Undefined means that nothing was read: give it no default.',
  },
  {
    selector: "CallExpression[callee.property.name='known']:has([callee.property.name='getState'])",
    message: 'The list may not be loaded yet: await dispatch(fetchList.once(…)).',
  },
]

const withOwnTexts = [
  ...['src/i18n/**', 'src/showcase/**', '**/*.test.*', 'src/platform/simulatedPhone/**'],
  // A menu for developers.
  'src/screens/ClassicOnBoarding/Intro.tsx',
  // The names of places.
  ...['src/screens/Nearby/cities.ts', 'src/platform/map/places.web.ts'],
]

module.exports = tseslint.config(
  { ignores: ['dist/', '.cache/', '.expo/', 'public/readers/', 'android/', 'ios/'] },
  { linterOptions: { reportUnusedDisableDirectives: 'error' } },
  js.configs.recommended,
  ...tseslint.configs.recommended,
  {
    rules: {
      '@typescript-eslint/no-unused-vars': [
        'error',
        { argsIgnorePattern: '^_', ignoreRestSiblings: true },
      ],
      eqeqeq: ['error', 'always', { null: 'ignore' }],
    },
  },
  {
    files: ['**/*.js'],
    rules: { '@typescript-eslint/no-require-imports': 'off', 'no-undef': 'off' },
  },
  // The road runner insists on a pattern where a fixture needs no other.
  { files: ['e2e/**'], rules: { 'no-empty-pattern': 'off' } },
  {
    files: ['src/**'],
    plugins: { 'react-hooks': reactHooks },
    rules: {
      'no-console': 'error',
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
      'no-restricted-imports': ['error', { paths: [kit, facilities], patterns: [nativePackages] }],
    },
  },
  {
    files: ['src/**'],
    ignores: withOwnTexts,
    rules: { 'no-restricted-syntax': ['error', ...texts, ...unknownToPhones, ...unread] },
  },
  {
    files: ['src/screens/**'],
    ignores: withOwnTexts,
    rules: {
      'no-restricted-syntax': [
        'error',
        ...texts,
        ...unknownToPhones,
        ...unread,
        phoneTime,
        begunCall,
      ],
    },
  },
  {
    files: ['src/shared/components/**'],
    rules: {
      'no-restricted-imports': ['error', { paths: [facilities], patterns: [nativePackages] }],
    },
  },
  {
    files: ['src/platform/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        { paths: [{ ...kit, importNames: ['Text', 'TextInput'] }] },
      ],
    },
  },
)
