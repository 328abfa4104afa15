import { GREEN } from '../colors';
import { TOPIC_VIEWS } from './topicViews';

function getLightness(color: string): number {
  const [red, green, blue] = [1, 3, 5].map(at => {
    const part = Number.parseInt(color.slice(at, at + 2), 16) / 255;
    return part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}
const getContrastToWhite = (color: string) => 1.05 / (getLightness(color) + 0.05);

it('keeps white words readable: large ones on every topic, small ones on green buttons', () => {
  const grounds = Object.entries(TOPIC_VIEWS).filter(([, { backgroundColor }]) => backgroundColor !== 'transparent');
  const pale = grounds.filter(([, { backgroundColor }]) => getContrastToWhite(backgroundColor) < 3);
  expect(pale).toEqual([]);
  expect(getContrastToWhite(GREEN)).toBeGreaterThanOrEqual(4.5);
});
