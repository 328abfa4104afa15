const aliases = {
  '^#/(.*)$': '<rootDir>/src/$1',
  '^#contract/(.*)$': '<rootDir>/contract/$1',
};

/** Published as modules only, which Node's `require` doesn't take. */
const MODULES = 'htmlparser2|domhandler|domutils|domelementtype|dom-serializer|entities';
const { transformIgnorePatterns } = require('jest-expo/jest-preset');

module.exports = {
  // A busy machine is slow, not wrong.
  testTimeout: 30_000,
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo',
      resolver: 'react-native-worklets/jest/resolver.js',
      roots: ['<rootDir>/src'],
      transformIgnorePatterns: transformIgnorePatterns.map(pattern => pattern.replace('(.pnpm|', `(.pnpm|${MODULES}|`)),
      // For React Native the library offers only modules that Node doesn't take.
      moduleNameMapper: { ...aliases, '^react-redux$': '<rootDir>/node_modules/react-redux/dist/cjs/index.js' },
      setupFiles: ['<rootDir>/tools/jest-setup.js'],
    },
    {
      displayName: 'backend',
      testEnvironment: 'node',
      roots: ['<rootDir>/server', '<rootDir>/contract', '<rootDir>/pages', '<rootDir>/tools'],
      moduleNameMapper: aliases,
      transform: { '\\.m?[jt]sx?$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
      // Published as modules only.
      transformIgnorePatterns: ['/node_modules/(?!typebox/)'],
    },
  ],
};
