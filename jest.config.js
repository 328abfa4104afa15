const aliases = {
  '^#/(.*)$': '<rootDir>/src/$1',
  '^#contract/(.*)$': '<rootDir>/contract/$1',
};

/** A picture is imported by the name that its densities share. Jest needs the name of a file. */
const pictures = {
  '^#/(.*@opt)(\\.\\w+)$': ['<rootDir>/src/$1@2x$2', '<rootDir>/src/$1$2'],
  '^(\\..*@opt)(\\.\\w+)$': ['$1@2x$2', '$1$2'],
};

/** These packages are published as modules only, which Node's `require` doesn't take. Babel converts them. */
const MODULES = 'htmlparser2|domhandler|domutils|domelementtype|dom-serializer|entities';
const { transformIgnorePatterns } = require('jest-expo/jest-preset');

// On many servers NODE_ENV is "production". React then leaves out what tests need.
process.env.NODE_ENV = 'test';

module.exports = {
  // Long enough for a busy machine.
  testTimeout: 30_000,
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo',
      resolver: 'react-native-worklets/jest/resolver.js',
      roots: ['<rootDir>/src'],
      transformIgnorePatterns: transformIgnorePatterns.map(pattern => pattern.replace('(.pnpm|', `(.pnpm|${MODULES}|`)),
      moduleNameMapper: {
        ...pictures,
        ...aliases,
        // For React Native this library offers only modules, which Node's `require` doesn't take.
        '^react-redux$': '<rootDir>/node_modules/react-redux/dist/cjs/index.js',
      },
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
