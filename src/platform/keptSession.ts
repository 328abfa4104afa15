/** Only browsers forget a session by themselves. Phones keep no second copy. */
export function keepSession(_refreshToken: string): void {}

export function endKeptSession(_refreshToken: string): void {}

export async function findKeptSession(): Promise<string | null> {
  return null;
}
