const { AppConstants } = require('tsx/cjs/api').require('../src/model/constants', __filename);

const isTable = ({ path }) =>
  path.isImportSpecifier() && path.node.imported.name === 'AppConstants';

/**
 * For Babel: writes the values of `AppConstants` where they are used. Otherwise every start would load
 * the whole table, for the few that its screens need.
 */
module.exports = ({ types: t }) => ({
  visitor: {
    Program({ scope }) {
      const valueOf = ({ name }) => t.valueToNode(AppConstants[name]);
      const table = Object.values(scope.bindings).find(isTable);
      for (const { key, parentPath: use } of table?.referencePaths ?? []) {
        if (key === 'object' && !use.node.computed) {
          use.replaceWith(valueOf(use.node.property));
        } else if (key === 'init' && use.node.id.type === 'ObjectPattern') {
          const names = use.node.id.properties.map((property) => property.key);
          const values = names.map((name) => t.objectProperty(name, valueOf(name)));
          use.get('init').replaceWith(t.objectExpression(values));
        }
      }
      // An import that is not used any more is left out.
      if (table) scope.crawl();
    },
  },
});

module.exports.values = AppConstants;
