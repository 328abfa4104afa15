/** Waits until the work ends or fails, at most this long. Answers whether it has ended. Its error is ignored. */
export function waitAtMost(ms: number, work: Promise<unknown>): Promise<boolean> {
  return new Promise(resolve => {
    const timer = setTimeout(resolve, ms, false);
    const finish = () => {
      clearTimeout(timer);
      resolve(true);
    };
    work.then(finish, finish);
  });
}
