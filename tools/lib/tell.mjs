const { stdout, env } = process;

/** Tells a step in one line while it is done. In a terminal its seconds count, so that nobody takes it for stuck. */
export async function tell(step, work) {
  if (!stdout.isTTY || env.CI) {
    console.log(`${step} ...`);
    return work();
  }
  const began = Date.now();
  const draw = () => {
    const seconds = Math.round((Date.now() - began) / 1000);
    const line = `${String(seconds).padStart(3)} s  ${step} ...`;
    // A line that breaks couldn't be written over.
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
