const isTest = process.env.NODE_ENV === 'test';

module.exports = api => {
  const web = api.caller(caller => caller?.platform === 'web');
  return {
    presets: [
      [
        'babel-preset-expo',
        {
          ...(web && { worklets: false, reanimated: false }),
          // Effects rely on functions that stay the same: nothing may be left out silently.
          ...(!isTest && { 'react-compiler': { panicThreshold: 'all_errors' } }),
        },
      ],
    ],
    plugins: [
      // jest cannot run import()
      ...(isTest ? ['@babel/plugin-transform-dynamic-import'] : []),
      // The browser has no second JavaScript thread: leave out the source text kept in each worklet.
      ...(web
        ? [['react-native-worklets/plugin', { omitNativeOnlyData: true, substituteWebPlatformChecks: true }]]
        : []),
    ],
  };
};
