import { appStore } from '#/core/store/appStore';

/** While he speaks, the screens hold back their own voices. */
export const isMentorSpeaking = () =>
  appStore.getState().global.activeSounds.some(({ group }) => group === 'mentorSounds');
