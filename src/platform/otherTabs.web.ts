/** All tabs of a browser share one session: a child that is chosen in one of them is the child of all. */
const channel = new BroadcastChannel('child');

export function tellOtherTabs(): void {
  channel.postMessage('changed');
}

export function followOtherTabs(onChildChange: () => void): () => void {
  channel.addEventListener('message', onChildChange);
  return () => channel.removeEventListener('message', onChildChange);
}
