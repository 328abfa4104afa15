import { lazy, Suspense } from 'react';
import { loadPatiently } from '../../loadPatiently';

const LazyCard = lazy(() => loadPatiently(() => import('#/modules/cabinet-collections').then(m => m.SituationalCard)));

/** A sticker that the child can buy with stars now. */
export const SituationalCard = () => (
  <Suspense fallback={null}>
    <LazyCard />
  </Suspense>
);
