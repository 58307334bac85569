/**
 * Checks the Android sources of libraries against the React Native that is installed, by reading
 * text instead of compiling. findMisfits goes through each library's files, and misfitsOf reports
 * two things: imports that React Native no longer declares, and constructor fields that hide a
 * property of their base class. Both rest on sourceOf, which finds the file behind an imported
 * name.
 */
const { existsSync, readdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

const { memoize } = require('es-toolkit');
const expoTests = require('expo/bundledNativeModules.json');

const REACT = join(
  require.resolve('react-native/package.json'),
  '../ReactAndroid/src/main/java/com/facebook/react',
);
// Interfaces of views are made while the app is built.
const REACT_IMPORT =
  /^import (?:static )?com\.facebook\.react\.(?!viewmanagers)([\w.]+\w)(?![\w.]*\*)/gm;
const CLASS = /\bclass \w+\s*\(([^{]*?)\)\s*:\s*(\w+)/g;
const FIELD = /(override )?\bva[lr] (\w+)/g;
/**
 * Two spaces of indentation mark the members of a top-level class. Private ones don't match, as a
 * subclass can't hide them.
 */
const PROPERTY = /^ {2}(?:public |protected |open |override )*va[lr] (\w+)/gm;

const sourcesIn = (folder, options) =>
  readdirSync(folder, options)
    .filter((file) => /\.(kt|java)$/.test(file))
    .map((file) => ({ file, text: readFileSync(join(folder, file), 'utf8') }));
/**
 * Many imports share a package, so each folder is read once.
 */
const packageOf = memoize((folder) => sourcesIn(folder));

/** React Native's source of what such a name stands for, such as `bridge.UiThreadUtil.runOnUiThread`. */
function sourceOf(name) {
  const parts = name.split('.');
  let folder = REACT;
  // Folders are packages: `bridge` is entered, and the walk stops at `UiThreadUtil`, as its file
  // has an extension.
  while (existsSync(join(folder, parts[0]))) folder = join(folder, parts.shift());
  const [declared, ...members] = parts;
  const declaration = new RegExp(
    `\\b(class|interface|object|typealias|fun|va[lr]) (<.+?> )?(\\w+\\.)?${declared}\\b`,
  );
  // The declaration is sought in the whole package, since Kotlin files needn't be named after what
  // they declare.
  return packageOf(folder).find(
    ({ text }) => declaration.test(text) && members.every((member) => text.includes(member)),
  )?.text;
}

function* misfitsOf(text) {
  const sources = {};
  for (const [, name] of text.matchAll(REACT_IMPORT)) {
    const source = sourceOf(name);
    if (!source) yield `imports com.facebook.react.${name}, which is gone`;
    else sources[name.split('.').at(-1)] = source;
  }
  for (const [, fields, base] of text.matchAll(CLASS)) {
    // A base class that wasn't imported by name from React Native has no source here and gives no
    // misfits.
    const taken = [...(sources[base] ?? '').matchAll(PROPERTY)].map(([, name]) => name);
    for (const [, overrides, name] of fields.matchAll(FIELD)) {
      if (!overrides && taken.includes(name)) yield `hides the ${name} of ${base}`;
    }
  }
}

/** Where libraries' Android sources don't fit React Native. Expo tests the others with it. */
exports.findMisfits = (libraries) =>
  libraries
    .filter(({ name }) => !(name in expoTests))
    .flatMap(({ name, sourceDir }) =>
      sourcesIn(join(sourceDir, 'src'), { recursive: true }).flatMap(({ file, text }) =>
        [...misfitsOf(text)].map((misfit) => `${name}: ${file} ${misfit}`),
      ),
    );
