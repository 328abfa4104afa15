/*
 * Looks up the voiceover and the sound of each action item by name and returns new actions with
 * the found recordings filled in; the given ones aren't changed.
 */
import type { AnySource } from '../getSource';
import type { PhonemeMark } from './LipSync';
import type { MentorAction, MentorActionItem } from './Mentor';
import { MENTOR_SOUNDS, MENTOR_VOICEOVERS } from './voiceovers';

interface Recording {
  src: AnySource;
  phonemes: readonly PhonemeMark[];
}

/** Gives actions the recordings of a language. What it doesn't have stays silent. */
export function prepareActions(locale: string, actions: readonly MentorAction[]): MentorAction[] {
  // A locale without recordings gets an empty table. No other language stands in for it.
  const voiceovers: Record<string, Recording | undefined> = MENTOR_VOICEOVERS[locale] ?? {};
  const sounds: Record<string, AnySource | undefined> = MENTOR_SOUNDS;

  const prepare = ({ voiceover, sound, animation, pause }: MentorActionItem): MentorActionItem => {
    const recording = voiceover && voiceovers[voiceover.name];
    const src = sound && sounds[sound.name];
    // The recording is spread last, so its `src` and `phonemes` win over those of the item.
    return {
      animation,
      pause,
      voiceover: recording && { ...voiceover, ...recording },
      sound: src ? { ...sound, src } : undefined,
    };
  };
  return actions.map(action => ({ ...action, items: action.items.map(prepare) }));
}
