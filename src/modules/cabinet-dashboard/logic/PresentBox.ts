import { BOX_STATE, type BoxEvents, type BoxStateProps } from '#/core/content/boxState';
import { EventEmitter } from '#/core/EventEmitter';

/** A present between the cards of the track. It changes in place like the cards. */
export class PresentBox extends EventEmitter<BoxEvents> {
  boxState: BoxStateProps = BOX_STATE.UNAVAILABLE;
  /** The child has reached the present, which is shown as it opens. */
  isOpening = false;

  /** `claim` names the present to the server. */
  constructor(readonly claim: string) {
    super();
  }

  changeState(boxState: BoxStateProps, isOpening = false): void {
    this.boxState = boxState;
    this.isOpening = isOpening;
    this.emit('state:change', boxState);
  }
}
