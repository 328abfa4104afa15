import { DRESS_UP_ITEMS } from '../wardrobe/items';
import { useWorn } from './useWorn';
import { WornShape } from './WornShape';

/** Most hats cover the hair over the forehead; what hangs behind is always seen. */
export function PersonHair({ layer }: { layer: 'front' | 'back' }) {
  const hair = useWorn('hair');
  const hat = useWorn('hat');
  const color = useWorn('hairColor');
  const isCovered = layer === 'front' && DRESS_UP_ITEMS.hat[hat ?? 0]?.hideHair;
  return <WornShape shape={isCovered ? undefined : DRESS_UP_ITEMS.hair[hair ?? 0]?.[layer]} color={color} />;
}
