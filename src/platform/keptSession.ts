/** Phones forget no session by themselves: theirs is kept nowhere else. */
export function keepSession(_refreshToken: string): void {}

export function endKeptSession(_refreshToken: string): void {}

export async function findKeptSession(): Promise<string | null> {
  return null;
}
