const aliases = {
  '^#/(.*)$': '<rootDir>/src/$1',
  '^#contract/(.*)$': '<rootDir>/contract/$1',
};

module.exports = {
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo',
      resolver: 'react-native-worklets/jest/resolver.js',
      roots: ['<rootDir>/src'],
      // For React Native the library offers only modules that Node doesn't take.
      moduleNameMapper: { ...aliases, '^react-redux$': '<rootDir>/node_modules/react-redux/dist/cjs/index.js' },
      setupFiles: ['<rootDir>/tools/jest-setup.js'],
    },
    {
      displayName: 'backend',
      testEnvironment: 'node',
      roots: ['<rootDir>/server', '<rootDir>/contract', '<rootDir>/pages', '<rootDir>/tools'],
      moduleNameMapper: aliases,
      transform: { '\\.[jt]sx?$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
    },
  ],
};
