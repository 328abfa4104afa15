const aliases = {
  '^#/(.*)$': '<rootDir>/src/$1',
  '^#contract/(.*)$': '<rootDir>/contract/$1',
};

/** The bundler finds a picture by the name that its densities share. */
const pictures = {
  '^#/(.*@opt)(\\.\\w+)$': ['<rootDir>/src/$1@2x$2', '<rootDir>/src/$1$2'],
  '^(\\..*@opt)(\\.\\w+)$': ['$1@2x$2', '$1$2'],
};

/** Published as modules only, which Node's `require` doesn't take. */
const MODULES = 'htmlparser2|domhandler|domutils|domelementtype|dom-serializer|entities';
const { transformIgnorePatterns } = require('jest-expo/jest-preset');

// Where it says "production", as on many servers, React leaves out what tests need.
process.env.NODE_ENV = 'test';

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
      moduleNameMapper: {
        ...pictures,
        ...aliases,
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
