/*
 * Builds the project's lint rules and turns two tables into import bans: the order of the layers
 * becomes the zones of import-x/no-restricted-paths, and the list of ported libraries becomes the
 * paths of no-restricted-imports. Both bans cover TypeScript files. Later entries of the exported
 * list override earlier ones for the files they match, so the exceptions for src/platform and e2e
 * must stay below the main block.
 */
import js from '@eslint/js';
import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript';
import importX from 'eslint-plugin-import-x';
import reactHooks from 'eslint-plugin-react-hooks';
import globals from 'globals';
import tseslint from 'typescript-eslint';

/** The layers of src/, lowest first. A file imports from its own row and the rows above it. */
const layers = [
  ['platform', 'theme', 'translations', 'assets'],
  ['core'],
  ['navigation/routes'],
  ['components'],
  ['screens', 'checklist'],
  ['navigation'],
  ['app'],
];

/**
 * Makes one zone for each pair of a folder and a folder of a higher row: 'screens' and 'checklist'
 * each meet 'navigation' and 'app', which gives four zones. Folders of one row get no zone between
 * them, so they may import each other.
 */
const layerZones = layers.flatMap((row, index) => {
  // Seen from 'core', this list still holds 'navigation/routes', so the whole of src/navigation is
  // closed to it. Seen from 'components' it no longer does, and './routes' is excepted from the
  // ban on 'navigation'.
  const higher = layers.slice(index + 1).flat();
  return row.flatMap((folder) =>
    higher.map((from) => ({
      target: `./src/${folder}`,
      from: `./src/${from}`,
      // the routes' names and types lie below the navigators that stand in the same folder
      except: from === 'navigation' && !higher.includes('navigation/routes') ? ['./routes'] : [],
      message: `src/${folder} lies below src/${from}: hand in what it needs.`,
    })),
  );
});

/** Libraries that only a port may import, and the port that serves everyone else. */
const behindPorts = {
  '@react-native-async-storage/async-storage': 'storage',
  'expo-secure-store': 'storage',
  'expo-application': 'device',
  'expo-battery': 'device',
  'expo-cellular': 'device',
  'expo-localization': 'device',
  'expo-network': 'device',
  'expo-intent-launcher': 'app',
  'expo-linking': 'app',
  'expo-updates': 'updates',
  'expo-store-review': 'app-store',
  'expo-notifications': 'push or local-notifications',
  'expo-tracking-transparency': 'tracking-permission',
  'expo-location': 'location',
  'expo-web-browser': 'browser',
  'expo-apple-authentication': 'social-sign-in',
  'expo-auth-session': 'social-sign-in',
  'expo-video': 'video',
  'react-native-pdf': 'pdf',
  'react-native-webview': 'web-view',
  '@preeternal/react-native-cookie-manager': 'web-view',
  'react-native-permissions': 'permissions',
  'react-native-maps': 'map',
  leaflet: 'map',
};

/**
 * The bans match exact module names: 'date-fns' is refused while 'date-fns/format' passes. From
 * 'react-native' just the listed names are refused, so its other exports can still be imported.
 */
const restrictedImports = {
  paths: [
    ...Object.entries(behindPorts).map(([name, port]) => ({
      name,
      message: `Use the port "${port}" of src/platform.`,
    })),
    {
      name: 'date-fns',
      message:
        "Import each function by its own path ('date-fns/format'): only those go into the app.",
    },
    {
      name: 'react-native',
      importNames: ['Alert', 'AppState', 'BackHandler', 'Linking', 'Share', 'ToastAndroid'],
      message: 'These do nothing, or something else, in a browser: use the port of src/platform.',
    },
  ],
};

/**
 * The block for src/platform switches no-restricted-imports off as a whole, so the bans on
 * date-fns and on parts of react-native end there too, not just those on ported libraries. The
 * layer zones still hold in that folder.
 */
export default tseslint.config(
  {
    ignores: [
      'dist',
      'node_modules',
      '.expo',
      'android',
      'ios',
      'src/translations/tables',
      'test-results',
    ],
  },
  js.configs.recommended,
  tseslint.configs.recommended,
  {
    files: ['**/*.{ts,tsx}'],
    plugins: { 'import-x': importX, 'react-hooks': reactHooks },
    settings: {
      'import-x/resolver-next': [createTypeScriptImportResolver({ project: 'tsconfig.json' })],
    },
    rules: {
      ...reactHooks.configs.recommended.rules,
      '@typescript-eslint/no-explicit-any': 'off',
      '@typescript-eslint/no-require-imports': 'off',
      '@typescript-eslint/no-unused-vars': [
        'error',
        { argsIgnorePattern: '^_', ignoreRestSiblings: true },
      ],
      'import-x/no-duplicates': 'error',
      'import-x/no-cycle': ['error', { ignoreExternal: true }],
      'import-x/order': [
        'error',
        {
          groups: ['builtin', 'external', 'internal', 'parent', 'sibling'],
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
          pathGroupsExcludedImportTypes: ['builtin'],
          'newlines-between': 'always',
          alphabetize: { order: 'asc' },
        },
      ],
      'import-x/no-restricted-paths': ['error', { zones: layerZones }],
      'no-restricted-imports': ['error', restrictedImports],
    },
  },
  { files: ['src/platform/**'], rules: { 'no-restricted-imports': 'off' } },
  {
    files: ['**/*.{js,cjs}'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
  // the test runner calls a fixture's continuation "use"
  { files: ['e2e/**'], rules: { 'react-hooks/rules-of-hooks': 'off' } },
  {
    files: [
      '*.{js,mjs,ts}',
      'scripts/**',
      'sandbox/**',
      'e2e/**',
      '**/*.test.{ts,tsx}',
      'pictures/**',
    ],
    languageOptions: { globals: { ...globals.node, ...globals.jest } },
  },
);
