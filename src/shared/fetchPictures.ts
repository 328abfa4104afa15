import { fetchAhead } from '#/platform/packDelivery';
import { getAssetAddress } from './getAssetAddress';

/**
 * Loads pictures ahead that a browser would otherwise load when they show: by then the network may be gone, or they
 * only show for a moment. They yield to what a child has pressed.
 */
export function fetchPictures(...pictures: number[]): void {
  for (const picture of pictures) {
    fetchAhead(getAssetAddress(picture), 'low').catch(() => {
      // The view that shows it asks again.
    });
  }
}

/** Milliseconds that the start gets first, as an old tablet on a slow line needs all of it. */
const START_TIME = 5000;

/** Loads a picture ahead that is needed when there is no network. This begins some seconds after the start. */
export function fetchForOutage(picture: number): void {
  setTimeout(() => fetchPictures(picture), START_TIME);
}
