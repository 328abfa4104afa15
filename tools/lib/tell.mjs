const { stdout, env } = process;

/**
 * Prints the name of a step while it runs. In a terminal it also counts the seconds, so that nobody thinks it is stuck.
 */
export async function tell(step, work) {
  if (!stdout.isTTY || env.CI) {
    console.log(`${step} ...`);
    return work();
  }
  const began = Date.now();
  const draw = () => {
    const seconds = Math.round((Date.now() - began) / 1000);
    const line = `${String(seconds).padStart(3)} s  ${step} ...`;
    // A line that is longer than the terminal is wide couldn't be overwritten.
    stdout.write(`\r${line.slice(0, stdout.columns - 1)}`);
  };
  draw();
  const clock = setInterval(draw, 1000);
  try {
    return await work();
  } finally {
    clearInterval(clock);
    stdout.write('\n');
  }
}
