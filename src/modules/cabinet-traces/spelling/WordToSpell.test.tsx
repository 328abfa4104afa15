import { fireEvent, render, screen } from '@testing-library/react-native';
import { SoundService } from '#/shared/SoundService';
import { SPELL_WORDS } from './spellWords';
import { WordToSpell } from './WordToSpell';

jest.mock('#/shared/SoundService', () => ({
  SoundService: { addSoundGroup() {}, registerSound() {}, getSound() {}, stopSoundGroupAndRelease() {} },
  getLocalePrefix: () => 'en',
  voiceVolume: () => 1,
}));
jest.mock('#/shared/VideoPlayer', () => ({ VideoPlayer: () => null }));
jest.mock('./LetterTile', () => {
  const { Text } = jest.requireActual<typeof import('react-native')>('react-native');
  return {
    LetterTile: ({ letter, onPlaced }: { letter: string; onPlaced(letter: string): void }) => (
      <Text onPress={() => onPlaced(letter)}>{letter}</Text>
    ),
  };
});

test('a letter laid quickly is named in place of the last one, not over it', () => {
  const heard: string[] = [];
  SoundService.playSound = (_group, name) => void heard.push(name);
  SoundService.stopSound = (_group, name) => void heard.push(`no ${name}`);
  render(<WordToSpell item={SPELL_WORDS[0]} color="#000" slotColor="#fff" onOver={() => {}} />);

  for (const letter of ['A', 'l', 'e']) fireEvent.press(screen.getByText(letter));
  expect(heard).toEqual(['A', 'no A', 'l', 'no l', 'e']);
});
