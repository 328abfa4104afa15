type Listener<Payload> = (payload: Payload) => void;

/** Publish/subscribe base of the services and track boxes that screens watch. */
export class EventEmitter<Events extends object> {
  /** Private by `#`, which `Object.assign` leaves out: a copy of a record must not get the record's listeners. */
  // biome-ignore lint/suspicious/noExplicitAny: `subscribe` and `emit` pair each name with its own payload.
  readonly #events = new Map<keyof Events, Listener<any>[]>();

  subscribe<Name extends keyof Events>(name: Name, listener: Listener<Events[Name]>): () => void {
    this.#events.set(name, [...(this.#events.get(name) ?? []), listener]);
    return () => {
      const others = (this.#events.get(name) ?? []).filter(other => other !== listener);
      this.#events.set(name, others);
    };
  }

  emit<Name extends keyof Events>(name: Name, payload: Events[Name]): void {
    // `subscribe` makes a new list for each change, so listeners may subscribe and unsubscribe during this loop.
    for (const listener of this.#events.get(name) ?? []) listener(payload);
  }
}
