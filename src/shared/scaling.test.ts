function loadScaling(width: number, height: number): typeof import('./scaling') {
  const size = () => ({ width, height });
  jest.resetModules();
  jest.doMock('react-native', () => ({ Dimensions: { get: size, addEventListener: () => {} } }));
  return require('./scaling');
}

it.each([
  [360, 640, [10, 10, 10, 10]],
  [411, 891, [11.4167, 10.7083, 13.9219, 11.9609]],
  [891, 411, [11.4167, 10.7083, 13.9219, 11.9609]],
])('scales against the reference phone whichever way a window of %i by %i lies', (width, height, expected) => {
  const { scale, moderateScale, verticalScale, moderateVerticalScale } = loadScaling(width, height);
  const sizes = [scale, moderateScale, verticalScale, moderateVerticalScale].map(by => Number(by(10).toFixed(4)));
  expect(sizes).toEqual(expected);
});
