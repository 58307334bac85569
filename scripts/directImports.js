/**
 * A Babel plugin that points imports from index files straight at the modules behind them. When it
 * loads, it reads every index file in the folders of src into a map from module and name to
 * origin. For each file that Babel compiles, it then splits the imports of such modules into one
 * per name.
 */
const { readdirSync, readFileSync } = require('node:fs');
const { join, posix, relative, resolve, sep } = require('node:path');

const SRC = resolve(__dirname, '../src');
const INDEX_FILE = /\/index\.tsx?$/;
/**
 * Only lists of names from relative paths count. What an index file exports in other ways stays
 * imported from it.
 */
const HANDED_ON = /^export \{([^}]+)\} from '(\.[^']+)'/gm;

const withSlashes = (path) => path.split(sep).join('/');

/** What an index file takes from others: by its name here, the module and the name there. */
function originsIn(file) {
  const lists = [...readFileSync(join(SRC, file), 'utf8').matchAll(HANDED_ON)];
  const origins = lists.flatMap(([, names, from]) => {
    const module = posix.join(posix.dirname(file), from);
    return names.split(',').map((item) => {
      // `a as b` is b here and a there; a plain name is the same in both.
      const [inner, name = inner] = item.trim().split(' as ');
      return [name, { module, inner }];
    });
  });
  return Object.fromEntries(origins);
}

const origins = Object.fromEntries(
  readdirSync(SRC, { recursive: true })
    .map(withSlashes)
    .filter((file) => INDEX_FILE.test(file))
    .map((file) => [posix.dirname(file), originsIn(file)]),
);

function originOf(module, name) {
  const origin = origins[module]?.[name];
  // Follows index files that hand on from other index files, down to the last origin known.
  return origin && (originOf(origin.module, origin.inner) ?? origin);
}

/**
 * For Babel: takes what an index file hands on from where it is. Otherwise whoever imports one thing
 * would load all that the index file names.
 */
module.exports = ({ types: t }) => ({
  visitor: {
    Program(program, { filename }) {
      const moduleOf = ({ value }) =>
        value.startsWith('.')
          ? withSlashes(relative(SRC, resolve(filename, '..', value)))
          : value.replace('@/', '');

      for (const path of program.get('body')) {
        const { importKind, source, specifiers } = path.node;
        // An import without names runs a module for its effects; replaced by an empty list, it
        // would vanish.
        if (!path.isImportDeclaration() || importKind === 'type' || !specifiers.length) continue;
        const module = moduleOf(source);
        if (!origins[module]) continue;
        const imports = specifiers.map((specifier) => {
          // Default and namespace imports have no imported name and keep their source.
          const origin = specifier.imported && originOf(module, specifier.imported.name);
          if (!origin) return t.importDeclaration([specifier], source);
          // The local name stays, so the code that uses it needs no change.
          const direct = { ...specifier, imported: t.identifier(origin.inner) };
          return t.importDeclaration([direct], t.stringLiteral(`@/${origin.module}`));
        });
        path.replaceWithMultiple(imports);
      }
      // Babel's record of bindings still describes the old imports, so it is made anew.
      program.scope.crawl();
    },
  },
});

// Must follow the assignment above, which replaces the whole exports object.
module.exports.origins = origins;
