module.exports = function (api) {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    env: {
      production: { plugins: ['./scripts/directImports', './scripts/inlineConstants'] },
      // Jest can't load modules while the tests run.
      test: { plugins: ['@babel/plugin-transform-dynamic-import'] },
    },
  };
};
