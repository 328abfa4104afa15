import { appStore } from '#/core/store/appStore';

/** While the mentor speaks, the screens play none of their own voices. */
export const isMentorSpeaking = () =>
  appStore.getState().global.activeSounds.some(({ group }) => group === 'mentorSounds');
