import { fetchAhead } from '#/platform/packDelivery';
import { getAssetAddress } from './getAssetAddress';

/** For pictures that a browser would ask for too late: when they show, there may be no network, or only a moment. */
export function fetchPictures(...pictures: number[]): void {
  for (const picture of pictures) {
    fetchAhead(getAssetAddress(picture)).catch(() => {
      // The view that shows it asks again.
    });
  }
}

/** What an old tablet on a slow line needs first comes first. */
const START_TIME = 5000;

/** For pictures that only show when the network is gone. */
export function fetchForOutage(picture: number): void {
  setTimeout(() => fetchPictures(picture), START_TIME);
}
