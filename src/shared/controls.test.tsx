import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { User } from '#/core/account/User';
import { ModalService } from '#/core/modals/ModalService';
import { NavigationService } from '#/core/navigation/NavigationService';
import { appStore } from '#/core/store/appStore';
import { setUser } from '#/core/store/authActions';
import { tapLightly } from '#/platform/haptics';
import { openAddress } from '#/platform/openAddress';

import { HtmlView } from './HtmlView';
import { RegionService } from './RegionService';
import { SoundService } from './SoundService';
import { SoundTouchable } from './SoundTouchable';
import { Text } from './Text';
import { ZBasicButton } from './ZBasicButton';
import { ZButton } from './ZButton';

jest.mock('./SoundService', () => ({ SoundService: { playSound: jest.fn() } }));
jest.mock('#/platform/haptics', () => ({ tapLightly: jest.fn() }));
jest.mock('#/platform/openAddress', () => ({ openAddress: jest.fn().mockResolvedValue(undefined) }));

const AUDIO = { sound: true, music: true, autoplay: true, appMusic: true };

it('answers every press with click and tap, also those that "once" swallows', () => {
  const onPress = jest.fn();
  render(
    <SoundTouchable once onPress={onPress}>
      <Text>Go</Text>
    </SoundTouchable>,
  );
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Go' }));
  press();
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(jest.mocked(SoundService.playSound).mock.calls).toEqual([
    ['cabinetSounds', 'click'],
    ['cabinetSounds', 'click'],
  ]);

  appStore.dispatch(setUser(new User({ audio: { ...AUDIO, sound: false } })));
  press();
  expect(SoundService.playSound).toHaveBeenCalledTimes(2);
  expect(tapLightly).toHaveBeenCalledTimes(3);
});

it('ignores the second of two quick taps if another control has come to lie below the finger', () => {
  const onPress = jest.fn();
  const [close, below] = ['Close', 'Below'];
  render(
    <View>
      {[close, below].map(name => (
        <SoundTouchable key={name} accessibilityLabel={name} onPress={() => onPress(name)} />
      ))}
    </View>,
  );
  const tap = (name: string, timestamp: number, pageX = 40) =>
    fireEvent.press(screen.getByRole('button', { name }), { nativeEvent: { timestamp, pageX, pageY: 40 } });
  tap(close, 1000);
  tap(below, 1250);
  expect(onPress.mock.calls).toEqual([[close]]);
  // Another finger, a calm second press, and two quick ones on the same control all count.
  tap(below, 1300, 140);
  tap(close, 1900);
  tap(close, 2100);
  expect(onPress.mock.calls.slice(1)).toEqual([[below], [close], [close]]);
});

it('does nothing for a press while a button loads', () => {
  const onPress = jest.fn();
  render(
    <View>
      <ZButton isLoading accessibilityLabel="chunky" buttonColor="#fff" borderColor="#ccc" onPress={onPress} />
      <ZBasicButton isLoading text="flat" type="primary" size="regular" onButtonPress={onPress} />
    </View>,
  );
  for (const name of ['chunky', 'flat']) fireEvent.press(screen.getByRole('button', { name }));
  expect(onPress).not.toHaveBeenCalled();
});

it('draws the texts of server HTML and nothing that could run', () => {
  render(
    <HtmlView html={'<p>Two &amp; <b>three</b></p><marquee>five</marquee><script>alert(1)</script><ol><li>one</ol>'} />,
  );
  const texts = JSON.stringify(screen.toJSON());
  for (const text of ['Two & ', 'three', 'five', '1. ', 'one']) expect(texts).toContain(`"${text}"`);
  expect(texts).not.toContain('alert');
});

it('opens a link in a text of the server only behind the parental gate', () => {
  const ask = jest.spyOn(ModalService, 'tryToActivateModal').mockResolvedValue();
  jest.spyOn(NavigationService, 'whenReady').mockImplementation(action => action());
  render(<HtmlView html={'<a href="https://elsewhere.example">More</a>'} />);
  fireEvent.press(screen.getByRole('link', { name: 'More' }));
  expect(openAddress).not.toHaveBeenCalled();
  expect(ask).toHaveBeenCalledWith('ParentGateModal', expect.anything());
  (ask.mock.calls[0][1] as { onSuccess(): void }).onSuccess();
  expect(openAddress).toHaveBeenCalledWith('https://elsewhere.example');
});

it('finds flags in any letter case and a neutral one for the rest', () => {
  const other = RegionService.getFlagByRegionCountryCode('other');
  expect(RegionService.getFlagByRegionCountryCode('RU')).toBe(RegionService.getFlagByRegionCountryCode('ru'));
  for (const code of [undefined, '', 'cr', 'toString']) {
    expect(RegionService.getFlagByRegionCountryCode(code)).toBe(other);
  }
});
