const js = require('@eslint/js')
const reactHooks = require('eslint-plugin-react-hooks')
const tseslint = require('typescript-eslint')

// The kit's versions set the font, the colour, the direction and the names for screen readers.
const kit = {
  name: 'react-native',
  importNames: ['Text', 'TextInput', 'Modal', 'ActivityIndicator', 'ScrollView', 'FlatList'],
  message: 'Import it from src/shared/components.',
}

// By default, views that scroll ignore the first press while the keyboard is open.
const scrollView = {
  name: 'react-native',
  importNames: ['ScrollView'],
  message: 'Import it from src/shared/components/pages/ScrollView.',
}
const scrolling = [
  {
    selector: "JSXMemberExpression[object.name='Animated'][property.name=/ScrollView|List$/]",
    message: 'Use AnimatedScrollView.',
  },
  {
    selector:
      "JSXOpeningElement[name.name='FlatList']:not(:has(JSXIdentifier[name='keyboardShouldPersistTaps']))",
    message: 'Add keyboardShouldPersistTaps="handled".',
  },
]

// These do nothing in the browser, and roads can't simulate them there.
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
  message: 'Use the facility in src/platform.',
}

const nativePackages = {
  regex: '^(expo(-|$)|@expo/|@react-native-|react-native-)',
  message: 'Native packages are imported in src/platform only.',
}

// Texts in the code would show in one language only.
const texts = ['Literal[value=/[\\u0620-\\u064A]{2}/]', 'JSXText[value=/[A-Za-z]{2}/]'].map(
  (selector) => ({ selector, message: "Texts belong in src/i18n: t('General.Close')." }),
)

// Some versions of Hermes, the phones' JavaScript engine, don't support these, and the app crashes. Remove an
// entry once the installed version supports it.
const unknownToPhones = [
  {
    selector: "MemberExpression[property.name='toSorted']",
    message: 'Phones may not support toSorted. Use [...rows].sort().',
  },
  {
    selector: ':matches(Literal[regex.flags=/v/], [callee.name=RegExp][arguments.1.value=/v/])',
    message: 'Phones may not support the flag v. Use u.',
  },
  {
    selector: 'Literal[regex.pattern=/[(][?]-?[ims]/]',
    message: 'Phones may not support flags for a part of an expression, such as (?i:…).',
  },
  {
    selector: 'Literal[regex.pattern=/[(][?]<(\\w+)>.*[(][?]<\\1>/]',
    message: 'Phones may not support two groups with the same name.',
  },
]

// A call that was started before the step is sent even if the step ignores a second press.
const begunCall = {
  selector:
    ":function > Identifier.params > TSTypeAnnotation > TSTypeReference[typeName.name='Promise']:has(TSTypeReference[typeName.name='Answer'])",
  message: 'The step must start the call itself: take a function, () => Promise<Answer>.',
}

// The phone may be in another time zone than the server, which counts days by Jordan's clock.
const phoneTime = {
  selector:
    ':matches(CallExpression[callee.name=dayjs], NewExpression[callee.name=Date])[arguments.length=0]',
  message: "Take jordanNow() for the server's day. For the phone's own time: new Date(Date.now()).",
}

// A list that is still loading, or whose answer was lost, would count as empty.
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

// Screen readers on phones say nothing when such an element appears or changes.
const silentOnPhones = {
  selector:
    "JSXAttribute[name.name='role'] > Literal[value=/^(alert|status)$/], JSXAttribute[name.name='aria-live']",
  message: 'Use Announced or AnnouncedText from src/shared/components/content/Announced.',
}

const common = [...texts, ...unknownToPhones, ...unread, silentOnPhones, ...scrolling]

const withOwnTexts = [
  ...['src/i18n/**', 'src/showcase/**', '**/*.test.*', 'src/platform/simulatedPhone/**'],
  // This menu is for developers.
  'src/screens/ClassicOnBoarding/Intro.tsx',
  // These files contain the names of places.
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
  // Playwright requires a destructured argument even in fixtures that use no other fixture.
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
    rules: {
      'no-restricted-syntax': ['error', ...common],
    },
  },
  {
    files: ['src/screens/**'],
    ignores: withOwnTexts,
    rules: {
      'no-restricted-syntax': ['error', ...common, phoneTime, begunCall],
    },
  },
  {
    files: ['src/shared/components/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        { paths: [facilities, scrollView], patterns: [nativePackages] },
      ],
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
