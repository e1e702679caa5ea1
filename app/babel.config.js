/** A browser has no use for the source texts with which a phone starts its animation thread. */
const worklets = ['react-native-worklets/plugin', { omitNativeOnlyData: true }];

module.exports = (api) =>
  api.caller((caller) => caller?.platform) === 'web'
    ? { presets: [['babel-preset-expo', { reanimated: false }]], plugins: [worklets] }
    : { presets: ['babel-preset-expo'] };
