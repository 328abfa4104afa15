/*
 * Exercises `SoundService` against a fake audio engine. A decoded sound that starts adds a voice
 * to `mockVoices`; tests read its volume and stop flag or end it by hand, and read from the store
 * which sounds count as active. Timers are fake and advance through `pass`. The service is one
 * object shared by the tests, so the hooks reset the store, the language, the music and the groups
 * `game` and `problem`. `mockVoices` is not emptied, which is why tests compare lengths or look at
 * the last voice.
 */
import { AppState } from 'react-native';

import { User } from '#/core/account/User';
import { i18n } from '#/core/language/i18n';
import { appStore } from '#/core/store/appStore';
import { setUser } from '#/core/store/authActions';
import { clearStore } from '#/core/store/clearStore';

import { SoundService } from './SoundService';
import { ZSound } from './ZSound';

/**
 * One start of a sound, not one file: a sound that is played twice leaves two voices with the same
 * address.
 */
interface FakeVoice {
  address: string | number;
  volume: number;
  isStopped: boolean;
  end(): void;
}

/**
 * Jest hoists the `jest.mock` factories above the imports and lets them use outer variables whose
 * names start with `mock`, so the prefix has to stay.
 */
const mockVoices: FakeVoice[] = [];
const mockDecode = jest.fn();

jest.mock('#/platform/crashReports');
// With a single compliment the random choice in `playReaction` can fall on nothing else.
jest.mock('./sounds/voices/fr', () => ({
  voices: {
    cabinetSounds: {},
    trainingSounds: { compliment1: 'lost-compliment.mp3' },
    abSounds: {},
    collectionsSounds: {},
    digitsSounds: {},
  },
}));
jest.mock('#/platform/audioEngine', () => ({
  getAudioTime: () => 0,
  playBesideOtherApps: () => {},
  decodeSound: async (address: string) => {
    // A rejection set on `mockDecode` makes the load fail. Its resolved value is ignored, so the
    // bare mock is enough for a load that succeeds.
    await mockDecode(address);
    return {
      duration: 1,
      start: ({ volume, onEnd }: { volume: number; onEnd: () => void }) => {
        const voice = { address, volume, isStopped: false, end: onEnd };
        mockVoices.push(voice);
        return {
          setVolume: (next: number) => {
            voice.volume = next;
          },
          stop: () => {
            // Stopping does not call `onEnd` here, so a `false` that reaches a test's callback
            // comes from the code under test.
            voice.isStopped = true;
          },
        };
      },
    };
  },
}));

/** Runs the timers of the next `milliseconds`. Loads need a few more turns until they settle. */
async function pass(milliseconds = 0): Promise<void> {
  await jest.advanceTimersByTimeAsync(milliseconds);
  for (let turn = 0; turn < 10; turn += 1) await jest.advanceTimersByTimeAsync(0);
}
const lastVoice = () => mockVoices.at(-1)!;
const activeNames = () => appStore.getState().global.activeSounds.map(({ name }) => name);
const load = async (group: string, name: string, sound = `${name}.mp3`) => {
  SoundService.addSoundGroup(group, { volume: 1, status: 1 });
  SoundService.registerSound(name, { groupName: group, sound });
  await pass();
};

beforeEach(async () => {
  jest.useFakeTimers();
  appStore.dispatch(clearStore());
  // Drops a rejection that an earlier test has set; files can be decoded again.
  mockDecode.mockReset();
  await i18n.changeLanguage('en');
  SoundService.setBackground('cabinetSounds', 'background');
  await pass();
});

afterEach(() => {
  // Deletes the two groups that tests load into, so that the next `load` registers its sounds
  // afresh.
  SoundService.stopSoundGroupAndRelease('problem', true);
  SoundService.stopSoundGroupAndRelease('game', true);
  jest.useRealTimers();
});

const getMusic = () => SoundService.getSound('cabinetSounds', 'background')!.model;
/**
 * The first voice of the whole run is the music, as `beforeEach` starts it before a test plays
 * anything. Music that starts again gets a new voice, so the latest one with that address counts.
 */
const musicVoice = () => mockVoices.filter(voice => String(voice.address) === String(mockVoices[0].address)).at(-1)!;

describe('the end of a sound', () => {
  // The flag is what `onEnd` receives: true when the voice runs out, false when `stopSound` cuts
  // it off. Playing a sound that is already heard and releasing its group both go through
  // `stopSound`.
  it.each<[string, boolean, () => void]>([
    ['plays to its end', true, () => lastVoice().end()],
    ['is stopped', false, () => SoundService.stopSound('game', 'jump')],
    ['starts anew', false, () => SoundService.playSound('game', 'jump')],
    ['goes with its group', false, () => SoundService.stopSoundGroupAndRelease('game')],
  ])('is told once when it %s', async (_, success, finish) => {
    const onEnd = jest.fn();
    await load('game', 'jump');
    SoundService.playSound('game', 'jump', onEnd);
    expect(activeNames()).toContain('jump');
    expect(onEnd).not.toHaveBeenCalled();
    finish();
    expect(onEnd.mock.calls).toEqual([[success]]);
  });

  it('comes at once for a sound that is not there or may not be heard', async () => {
    const onEnd = jest.fn();
    SoundService.playSound('game', 'nobody', onEnd);
    await load('game', 'jump');
    const before = mockVoices.length;
    AppState.currentState = 'background';
    SoundService.playSound('game', 'jump', onEnd);
    // Set back before the assertions, so that a failing one does not leave later tests in the
    // background.
    AppState.currentState = 'active';
    // Both calls get `true`, the default of `handleEnd`: a sound that could not start counts as
    // over, not as interrupted.
    expect(onEnd.mock.calls).toEqual([[true], [true]]);
    expect(mockVoices).toHaveLength(before);
    expect(activeNames()).not.toContain('jump');
  });
});

it('lets one narration speak at a time, with the music low', async () => {
  const firstEnd = jest.fn();
  await load('problem', 'first');
  await load('problem', 'second');
  SoundService.playSound('problem', 'first', firstEnd);
  expect(musicVoice().volume).toBe(0.1);
  SoundService.playSound('problem', 'second');
  expect(firstEnd).toHaveBeenCalledWith(false);
  // Stopping the first narration puts the music back to 0.4. `playSound` must therefore take the
  // turn first and lower the music afterwards; the other way round this would be 0.4.
  expect(musicVoice().volume).toBe(0.1);
  lastVoice().end();
  expect(musicVoice().volume).toBe(0.4);
});

describe('one voice speaks at a time', () => {
  it.each<[string, () => void]>([
    ['another line', () => SoundService.playDigit(2)],
    ['a narration', () => SoundService.playSound('problem', 'question')],
  ])('%s ends a line that is spoken, and leaves out one that still loads', async (_, speak) => {
    await load('problem', 'question');
    SoundService.playDigit(1);
    await pass();
    const spoken = lastVoice();
    speak();
    await pass();
    expect(spoken.isStopped).toBe(true);
    expect(lastVoice().isStopped).toBe(false);

    const onDone = jest.fn();
    // The compliment is still loading when `speak` takes the turn. Once loaded it finds that
    // `line` no longer names it, so `playOnce` releases it unheard, yet still calls `onDone`.
    SoundService.playCompliment(onDone);
    speak();
    await pass();
    expect(onDone).toHaveBeenCalledTimes(1);
    expect(activeNames().filter(name => name !== 'background')).toHaveLength(1);
  });

  it('a line pressed twice while it loads is heard once, and not at all after its screen', async () => {
    const before = mockVoices.length;
    SoundService.playDigit(3);
    SoundService.playDigit(3);
    await pass();
    expect(mockVoices).toHaveLength(before + 1);
    SoundService.playDigit(4);
    // Clears `line`, as that belongs to this group. Digit 4 is then released unplayed when its
    // load ends, and the count stays at the one voice of digit 3.
    SoundService.stopSoundGroup('globalSounds');
    await pass();
    expect(mockVoices).toHaveLength(before + 1);
  });
});

it('is silent in the background: a voice ends, a lullaby goes on when the app comes back', async () => {
  const onEnd = jest.fn();
  await load('game', 'lullaby');
  await load('problem', 'question');
  const lullaby = SoundService.getSound('game', 'lullaby')!.model;
  // Looping is what sets the two sounds apart: the question ends with `false` at `rest`, while the
  // endless lullaby is taken up again by `goOn`.
  lullaby.setNumberOfLoops(-1);
  SoundService.playSound('game', 'lullaby');
  SoundService.playSound('problem', 'question', onEnd);
  ZSound.rest();
  expect(onEnd.mock.calls).toEqual([[false]]);
  expect(lullaby.isPlaying()).toBe(false);
  ZSound.goOn();
  expect(lullaby.isPlaying()).toBe(true);
  expect(SoundService.isSoundPlaying('problem', 'question')).toBe(false);

  ZSound.rest();
  // A stop during the rest must hold: `goOn` may not bring back a sound that was ended in the
  // meantime.
  SoundService.stopSound('game', 'lullaby');
  ZSound.goOn();
  expect(lullaby.isPlaying()).toBe(false);
});

describe('the music', () => {
  it('stays off after a stop until it is forced back, and always when the user wants none', () => {
    SoundService.pauseBackground(true);
    SoundService.playBackground();
    expect(getMusic().isPlaying()).toBe(false);

    appStore.dispatch(setUser(new User({ audio: { sound: true, music: true, autoplay: true, appMusic: false } })));
    SoundService.playBackground(true);
    expect(getMusic().isPlaying()).toBe(false);

    appStore.dispatch(clearStore());
    // The forced call above returned at the user's setting, before it could clear
    // `backgroundStopped`. The earlier stop therefore still holds, although the setting is gone.
    SoundService.playBackground();
    expect(getMusic().isPlaying()).toBe(false);
    SoundService.playBackground(true);
    expect(getMusic().isPlaying()).toBe(true);
  });

  it('plays after a silent game, even if the music was still loading when the child left that game', async () => {
    // Empties the group but keeps it, so that the music has to load again and is still loading
    // during the next two calls.
    SoundService.stopSoundGroupAndRelease('cabinetSounds');
    SoundService.setBackground('cabinetSounds', 'background');
    SoundService.pauseBackground(true);
    // Nothing can play yet, but the forced call clears `backgroundStopped`. The unforced
    // `playBackground` at the end of the load then gets through.
    SoundService.playBackground(true);
    await pass();
    expect(getMusic().isPlaying()).toBe(true);
  });

  it('of a screen that was left while it loaded is never heard', async () => {
    const leave = SoundService.initArtSounds();
    // Leaving makes the app's music the `wanted` one again, so a late callback for the art track
    // returns before it changes `background`.
    leave();
    await pass();
    expect(SoundService.background).toEqual({ group: 'cabinetSounds', name: 'background' });
    expect(SoundService.getSound('artSounds', 'art-background')).toBeUndefined();
    expect(getMusic().isPlaying()).toBe(true);
  });
});

describe('a file that cannot be loaded', () => {
  it('is tried again after growing pauses, then given up until somebody asks anew', async () => {
    const onRegistered = jest.fn();
    SoundService.addSoundGroup('game', { volume: 1, status: 1 });
    const register = () => SoundService.registerSound('lost', { groupName: 'game', sound: 'lost.mp3' }, onRegistered);
    mockDecode.mockRejectedValue(new Error('offline'));
    register();
    await pass(10);
    // The first try and one quick repeat. Three more follow within the next minute, which makes
    // five, and a further ten minutes add none.
    expect(mockDecode).toHaveBeenCalledTimes(2);
    await pass(60_000);
    expect(mockDecode).toHaveBeenCalledTimes(5);
    await pass(600_000);
    expect(mockDecode).toHaveBeenCalledTimes(5);

    mockDecode.mockResolvedValue(undefined);
    // A new request starts loading again after the service had given up. `onRegistered` was handed
    // over twice but is called once.
    register();
    await pass();
    expect(onRegistered).toHaveBeenCalledTimes(1);
  });

  it('ends a reaction at once, so that nobody waits for it', async () => {
    const onDone = jest.fn();
    await i18n.changeLanguage('fr');
    mockDecode.mockRejectedValue(new Error('offline'));
    SoundService.playCompliment(onDone);
    // Less time passes than the repeats need, so `onDone` comes through `onFailed` and does not
    // wait until the file is given up.
    await pass();
    expect(onDone).toHaveBeenCalledTimes(1);
  });
});

describe('spoken lines', () => {
  it('follow the chime that tells how it went', async () => {
    await load('game', 'chime');
    SoundService.playChime('game', 'chime');
    const chime = lastVoice();
    SoundService.playEncouragement();
    await pass();
    // The line has had time to load, but `playOnce` still waits for `chimeEnd`, so no newer voice
    // has started.
    expect(lastVoice()).toBe(chime);
    chime.end();
    await pass();
    expect(activeNames().at(-1)).toMatch(/encouragement/);
    lastVoice().end();
  });

  it('speak the current language, are let go afterwards and tell when they are done', async () => {
    const onDone = jest.fn();
    SoundService.playCompliment(onDone);
    await pass();
    const [name] = activeNames().filter(active => active !== 'background');
    expect(name).toMatch(/^en\$.*compliment/);
    lastVoice().end();
    expect(onDone).toHaveBeenCalledTimes(1);
    // The end of the voice runs `release` in `playOnce`, which takes the line out of its group
    // before `onDone` is called.
    expect(SoundService.getSound('globalSounds', name)).toBeUndefined();
  });

  // The last column is the key that is played, or undefined where the language lacks the line and
  // nothing is heard. Keys begin with the locale in camel case, so "es-mx" looks for "esMx".
  // Digits are compared as whole numbers: "de$10" yields 10 and would not answer a request for 1.
  it.each([
    ['de', () => SoundService.playDigit(10), 'de$10'],
    ['en', () => SoundService.playCabinetSound({ sound: 'countInOrder' }), 'en$countInOrder'],
    ['es-mx', () => SoundService.playCallYourParents(), 'esMx$callParents'],
    ['pt-br', () => SoundService.playCallYourParents(), undefined],
    ['pt-br', () => SoundService.playStickerSound(), undefined],
    ['uk', () => SoundService.playDigit(0), undefined],
    ['cs', () => SoundService.playDigit(1), undefined],
  ])('in "%s" are found by what they say', async (locale, speak, expected) => {
    await i18n.changeLanguage(locale);
    speak();
    await pass();
    const spoken = activeNames().filter(name => name !== 'background');
    expect(spoken).toEqual(expected ? [expected] : []);
    SoundService.stopSoundGroup('globalSounds');
    // `afterEach` does not touch these two groups, so the line is stopped here. The music lives in
    // `cabinetSounds` too and has to be spared.
    SoundService.stopSoundGroup('cabinetSounds', ['background']);
  });

  it('leave no one waiting in a language without recordings', async () => {
    const onDone = jest.fn();
    await i18n.changeLanguage('it');
    // With no lines to choose from, `playReaction` calls `onDone` itself and registers nothing.
    SoundService.playEncouragement(onDone);
    await pass();
    expect(onDone).toHaveBeenCalledTimes(1);
  });
});
