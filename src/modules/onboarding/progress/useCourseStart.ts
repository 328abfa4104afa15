import { useEffect, useState } from 'react';
import { appStore } from '#/core/store/appStore';
import { setUser } from '#/core/store/authActions';
import { useEmitterValue } from '#/core/useEmitterValue';
import { Registration } from '../Registration';

/** A slow network gets this long beyond the ring before the screen says anything. */
const PATIENCE_MS = 2000;

/**
 * Opens the app for the new user when the ring is full and the registration is ready. Tells whether the registration is
 * late, so that the screen has to say so.
 */
export function useCourseStart(isRingDone: boolean): boolean {
  const state = useEmitterValue(Registration, 'change', registration => registration.state);
  const [isPatienceOver, setPatienceOver] = useState(false);

  useEffect(() => {
    if (!isRingDone || state !== 'ready') return;
    const { onboardingUser } = appStore.getState().auth;
    if (onboardingUser) appStore.dispatch(setUser(onboardingUser));
  }, [isRingDone, state]);

  useEffect(() => {
    if (!isRingDone) return;
    const timer = setTimeout(() => setPatienceOver(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isRingDone]);

  return isRingDone && (state === 'failed' || (state === 'running' && isPatienceOver));
}
