/*
 * Lints the TypeScript with type information and the plain scripts with a lighter set of rules,
 * and keeps the folders under src in layers. Blocks that match a file are merged in order, and a
 * later setting of a rule replaces the earlier one, so the layers' own order counts. They use
 * ESLint's no-restricted-imports, while the ban on es-toolkit uses the typescript-eslint rule of
 * that name, so neither replaces the other.
 */
import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript';
import globals from 'globals';
import hooks from 'eslint-plugin-react-hooks';
import { importX } from 'eslint-plugin-import-x';
import react from 'eslint-plugin-react';
import tseslint from 'typescript-eslint';

/**
 * Builds a block that reports imports which start with @/ and go on as the pattern says; relative
 * imports pass. With (?!platform|model), @/state/x is reported and @/model/x is not, while an
 * empty pattern reports every @/ import.
 */
const layer = (folders, forbidden, message = 'Features use it; never the reverse.') => ({
  files: folders.map((folder) => `src/${folder}/**/*.{ts,tsx}`),
  rules: {
    'no-restricted-imports': ['error', { patterns: [{ regex: `^@/${forbidden}`, message }] }],
  },
});

/**
 * Goes into a negative lookahead, which compares only the beginning of a path, so a folder whose
 * name merely starts with one of these is allowed too.
 */
const SHARED = 'platform|model|services|state|ui';

/** What each folder may not import. The last line that names a folder holds for it. */
const layers = [
  layer(['*'], 'app/', 'The app uses its features; never the reverse.'),
  layer(['analytics', 'session'], `(?!${SHARED}|analytics|session)`),
  layer(['ui'], `(?!${SHARED})`),
  layer(['state'], '(?!platform|model|services|state)'),
  layer(['services'], '(?!platform|model|services)'),
  layer(['model'], '(?!platform|model)'),
  layer(['platform'], '', 'It stands alone.'),
];

const OWN_FILE =
  'Take it from its own file, such as es-toolkit/array/uniqBy: no other comes along.';

export default tseslint.config(
  { ignores: ['dist', 'android', 'ios', '.expo', 'coverage'] },
  {
    files: ['**/*.{ts,tsx}'],
    extends: [...tseslint.configs.recommendedTypeChecked, importX.flatConfigs.typescript],
    plugins: { 'import-x': importX, react, 'react-hooks': hooks },
    languageOptions: { parserOptions: { projectService: true } },
    settings: { 'import-x/resolver-next': [createTypeScriptImportResolver()] },
    rules: {
      ...hooks.configs.recommended.rules,
      // Features may use each other, but no module waits for one that waits for it.
      'import-x/no-cycle': ['error', { allowUnsafeDynamicCyclicDependency: true }],
      'react/jsx-key': 'error',
      '@typescript-eslint/consistent-type-imports': ['error', { disallowTypeAnnotations: false }],
      '@typescript-eslint/no-misused-promises': ['error', { checksVoidReturn: false }],
      '@typescript-eslint/no-restricted-imports': [
        'error',
        { patterns: [{ regex: '^es-toolkit(/\\w+)?$', message: OWN_FILE }] },
      ],
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
      '@typescript-eslint/require-await': 'off',
      eqeqeq: ['error', 'always', { null: 'ignore' }],
    },
  },
  {
    files: ['**/*.{js,mjs}'],
    extends: [...tseslint.configs.recommended],
    languageOptions: { globals: { ...globals.node, ...globals.jest } },
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
  {
    // Tests load some modules afresh.
    files: ['**/*.{test,testing}.{ts,tsx}'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
  ...layers,
);
