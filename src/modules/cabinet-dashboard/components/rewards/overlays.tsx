import { lazy, Suspense } from 'react';
import { loadPatiently } from '../../loadPatiently';

/** The scene in which the child opens a full present. */
export const StickerPresent = () => null;

const LazyCard = lazy(() => loadPatiently(() => import('#/modules/cabinet-collections').then(m => m.SituationalCard)));

/** A sticker that the child can buy with stars now. */
export const SituationalCard = () => (
  <Suspense fallback={null}>
    <LazyCard />
  </Suspense>
);

/** Explains the colouring pages. */
export const ColoringBlock = () => null;

/** Explains the presents. */
export const PresentInfo = () => null;
