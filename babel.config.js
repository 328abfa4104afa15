const isWeb = caller => caller?.platform === 'web';

module.exports = api => {
  // Phones hand worklets as texts to other threads. Browsers run them in place, so their build does without the texts.
  const forBrowsers = api.caller(isWeb) && { worklets: false };
  return {
    presets: [['babel-preset-expo', { ...forBrowsers }]],
    plugins: forBrowsers ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
    // Jest can't run `import()`, so the plugin makes a `require` of it.
    env: { test: { plugins: ['dynamic-import-node'] } },
  };
};
