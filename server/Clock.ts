/** The backend's own time, which tests may move. */
export class Clock {
  offset = 0;

  now(): number {
    return Date.now() + this.offset;
  }
}
