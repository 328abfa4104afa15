const isWeb = caller => caller?.platform === 'web';

module.exports = api => {
  // Phones hand worklets as texts to other threads. Browsers run them in place, so their build does without the texts.
  const forBrowsers = api.caller(isWeb) && { worklets: false };
  return {
    presets: [['babel-preset-expo', { ...forBrowsers }]],
    plugins: forBrowsers ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
    // Node's test runner loads code on first use only through `require`.
    env: { test: { plugins: ['dynamic-import-node'] } },
  };
};
