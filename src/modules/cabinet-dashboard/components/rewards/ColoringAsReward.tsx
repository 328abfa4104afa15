import { Art } from '../../topics/Art';

/** The colouring pages that the child has earned. */
export function ColoringAsReward() {
  return <Art />;
}
