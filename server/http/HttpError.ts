/** Ends a request with this status; the message is told to the caller. */
export class HttpError extends Error {
  constructor(
    readonly statusCode: number,
    message: string,
  ) {
    super(message);
  }
}

export const forbidden = () => new HttpError(403, 'Sign in first');
export const notFound = (what: string) => new HttpError(404, `There is no such ${what}`);
