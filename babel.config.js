module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Node's test runner loads code on first use only through `require`.
    env: { test: { plugins: ['dynamic-import-node'] } },
  };
};
