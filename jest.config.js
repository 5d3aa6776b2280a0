// One project for phones, one for the browser's own files (*.web.test.ts), one for the sandbox.
// Watch plugins belong to the whole run, not to a project.
const { watchPlugins: _phone, ...phone } = require('jest-expo/ios/jest-preset');
const { watchPlugins: _web, ...web } = require('jest-expo/web/jest-preset');

// React Compiler runs in Metro only; ask for it here too, so that tests see what players see.
const compiled = preset =>
  Object.fromEntries(
    Object.entries(preset.transform).map(([pattern, value]) =>
      Array.isArray(value) && value[0] === 'babel-jest'
        ? [pattern, ['babel-jest', { ...value[1], caller: { ...value[1].caller, supportsReactCompiler: true } }]]
        : [pattern, value],
    ),
  );

const alias = preset => ({
  '\\.svg$': 'react-native-svg', // any drawing is an empty one; the preset would take it for a picture
  ...preset.moduleNameMapper,
  '^@/(.*)$': '<rootDir>/src/$1',
  '^@assets/(.*)$': '<rootDir>/assets/$1',
});

module.exports = {
  testTimeout: 20_000, // on a busy machine
  projects: [
    {
      ...phone,
      displayName: 'phone',
      transform: compiled(phone),
      moduleNameMapper: alias(phone),
      resolver: 'react-native-worklets/jest/resolver',
      setupFiles: [...phone.setupFiles, '<rootDir>/jest.setup.js'],
      testMatch: ['<rootDir>/src/**/*.test.ts?(x)'],
      testPathIgnorePatterns: ['\\.web\\.test'],
    },
    {
      ...web,
      displayName: 'web',
      transform: compiled(web),
      moduleNameMapper: alias(web),
      setupFiles: web.setupFiles ?? [],
      testMatch: ['<rootDir>/src/**/*.web.test.ts?(x)'],
    },
    {
      displayName: 'sandbox',
      testEnvironment: 'node',
      moduleNameMapper: alias({}),
      testMatch: ['<rootDir>/sandbox/**/*.test.ts'],
    },
  ],
};
