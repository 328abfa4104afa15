/*
 * Checks the order in which a `Mentor` speaks, moves and reports, with `SoundService` mocked and
 * time under the tests' control. Figure inputs, action events and started sounds all land in one
 * `log`, so a single comparison covers their order across the three. A sound lasts until a test
 * calls `endSound` or the mentor stops it. The last two tests leave the mentor aside and look at
 * the timing of `LipSync` and at the table of mouths.
 */
import { SoundService } from '../SoundService';
import { LipSync } from './LipSync';
import { Mentor, type MentorAction, type MentorActionItem } from './Mentor';
import { phonemeToViseme } from './phonemeToViseme';
import { prepareActions } from './prepareActions';
import { MENTOR_VOICEOVERS } from './voiceovers';

const manual = (name: string, items: MentorActionItem[]): MentorAction => ({
  name,
  active: true,
  trigger: { type: 'manual' },
  items,
});
const ENTER = manual('enter', [
  { voiceover: { name: 'collectionsHome' }, animation: { input: 'inactive 2' } },
  { animation: { input: 'pulse_start' } },
]);

let log: string[];
let mentor: Mentor;
/**
 * Ends the sound that is playing, as the service would: true when it has run to its end, false
 * when it was stopped.
 */
let endSound: ((success: boolean) => void) | undefined;

beforeEach(() => {
  jest.useFakeTimers();
  log = [];
  endSound = undefined;
  // Mouth shapes arrive here as well, because the mentor hands the same function to its `LipSync`.
  mentor = new Mentor(input => log.push(input));
  for (const event of ['start-action', 'stop-action', 'complete-action'] as const) {
    mentor.on(event, ({ name }) => log.push(`${event} ${name}`));
  }
  // Every sound counts as loaded at once, so the mentor's limit of 3000 ms for loading plays no
  // part here.
  jest.spyOn(SoundService, 'registerSound').mockImplementation((soundName, _options, onRegistered) => {
    onRegistered?.({ soundName, model: {} as never });
    return undefined;
  });
  jest.spyOn(SoundService, 'playSound').mockImplementation((_group, name, onEnd) => {
    log.push(`"${name}"`);
    endSound = onEnd;
  });
  // The callback is cleared before it is called, so a sound ends only once even if several stops
  // follow.
  jest.spyOn(SoundService, 'stopSound').mockImplementation(() => {
    const end = endSound;
    endSound = undefined;
    end?.(false);
  });
});
afterEach(() => jest.useRealTimers());

test('says his words with moving lips, then goes on; without a recording he only moves', async () => {
  mentor.registerActions(prepareActions('en', [ENTER]));
  const run = mentor.playAction('enter');
  // "inactive 2" comes before the sound because an animation without an offset fires at once,
  // while a sound first awaits its load. The first "voice 6" is the closed mouth that `LipSync`
  // shows at every start.
  await jest.advanceTimersByTimeAsync(150);
  expect(log).toEqual(['start-action enter', 'inactive 2', '"collectionsHome"', 'voice 6', 'voice 4']);
  log = [];
  // The second item waits for this call: an item is over only when all its parts are.
  endSound?.(true);
  await run;
  expect(log).toEqual(['voice 6', 'pulse_start', 'stop-action enter', 'complete-action enter']);

  log = [];
  // Registering the same name again replaces the English action. With no voiceover to play, the
  // lips are never reset, so no "voice 6" appears in the log.
  mentor.registerActions(prepareActions('fr', [ENTER]));
  await mentor.playAction('enter');
  expect(log).toEqual([
    'start-action enter',
    'inactive 2',
    'pulse_start',
    'stop-action enter',
    'complete-action enter',
  ]);
});

test('another action ends the one under way at once, with everything that was still to come', async () => {
  const after = jest.fn();
  const waiting = manual('wait', [
    { voiceover: { name: 'choose' }, pause: 500, animation: { input: 'late', offset: 300 } },
    { animation: { input: 'never' } },
  ]);
  mentor.registerActions(prepareActions('en', [{ ...waiting, after }, manual('other', [{ pause: 10 }])]));
  mentor.playAction('wait');
  // Lets the awaited load settle without moving the clock, so that the sound is playing when the
  // next action comes.
  await jest.advanceTimersByTimeAsync(0);
  log = [];
  mentor.playAction('other');
  // "voice 6" comes first: stopping the sound closes the mouth before the event goes out. All this
  // happens before `playAction` first awaits, so no timers have to run.
  expect(log).toEqual(['voice 6', 'stop-action wait', 'start-action other']);
  expect(after).not.toHaveBeenCalled();
  // Goes past the offset of 300 and the pause of 500. The stopped run still sits out its pause and
  // then calls `after`, but "late" and "never" are not fired, and it reports no "complete-action".
  await jest.advanceTimersByTimeAsync(600);
  expect(after).toHaveBeenCalledTimes(1);
  expect(log.slice(3)).toEqual(['stop-action other', 'complete-action other']);

  log = [];
  mentor.playAction('wait');
  // The running action is stopped before the name is looked up, so even an unknown name ends it.
  // Its sound had not begun yet, hence no "voice 6".
  mentor.playAction('unknown');
  expect(log).toEqual(['start-action wait', 'stop-action wait']);
  // The last action is the stopped run itself, whose `active` is now false, so nothing starts.
  mentor.playLastAction();
  expect(log).toHaveLength(2);
});

test('answers to touches take turns, and not while he is busy', async () => {
  const clicks = ['a', 'b'].map(name => ({ ...manual(name, [{ pause: 100 }]), trigger: { type: 'click' as const } }));
  // "c" is there to show that a manual action is never picked for a touch.
  mentor.registerActions([...clicks, manual('c', [])]);
  for (let touch = 0; touch < 3; touch += 1) {
    mentor.click();
    // The second touch finds the first one's action under way and is dropped. It doesn't use up a
    // turn either, or "b" would be skipped.
    mentor.click();
    await jest.advanceTimersByTimeAsync(100);
  }
  expect(log.filter(entry => entry.startsWith('start'))).toEqual(['a', 'b', 'a'].map(name => `start-action ${name}`));
});

test('a slow device does not let the lips fall behind the voice', () => {
  const shown: [number, string][] = [];
  const start = Date.now();
  const lips = new LipSync(mouth => {
    shown.push([Date.now() - start, mouth]);
    // The second mouth is shown at 260 ms; the clock then jumps to 300, as if drawing it had taken
    // 40 ms. The next mark, at 320, must now wait 20 ms. Waiting the full 60 ms between the marks
    // would show it at 360.
    if (shown.length === 2) jest.setSystemTime(start + 300);
  });
  // "?" has no mouth: nothing is shown at 350, yet the chain goes on to the mark at 380.
  lips.start([
    [0.26, 'p'],
    [0.32, 'ɾ'],
    [0.35, '?'],
    [0.38, 'i'],
  ]);
  jest.advanceTimersByTime(1000);
  expect(shown).toEqual([
    [0, 'voice 6'],
    [260, 'voice 6'],
    [320, 'voice 3'],
    [380, 'voice 4'],
  ]);
});

// `LipSync` passes over an unknown sound without a word and keeps the previous mouth, so a gap in
// the table would show up only here. A failure lists the marks concerned.
test('every sound of the recordings has a mouth', () => {
  const marks = Object.values(MENTOR_VOICEOVERS).flatMap(clips => Object.values(clips).flatMap(clip => clip.phonemes));
  expect(marks.filter(([, phoneme]) => !phonemeToViseme(phoneme))).toEqual([]);
});
