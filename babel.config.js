module.exports = function (api) {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Jest can't load modules while the tests run.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
