/** Settles with the work, or without it after this long; tells whether it has ended. Its failure is nobody's. */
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
