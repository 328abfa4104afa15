import { useState } from 'react';
import { getUserPads } from '#/core/launchers/getUserPads';
import { getStoreUser } from '#/core/store/selectors';
import { shuffle } from '#/core/utilities/shuffle';
import { ArtCard } from './art/ArtCard';
import { DashboardCardList } from './DashboardCardList';

/** The child's colouring pages in one row. */
export function Art() {
  const [contours] = useState(() => {
    const pads = getUserPads();
    return getStoreUser()?.experiments.mobile.randomArtPictureOrder ? shuffle(pads) : pads;
  });
  return <DashboardCardList items={contours} renderItem={contour => <ArtCard item={contour} />} />;
}
