/** `npm test`: types, lint, unit tests, then the app in a real browser. `npm test -- unit` runs one step only. */
import { installChromium } from './lib/chromium.mjs';
import { fail, run } from './lib/run.mjs';
import { markInUse, runWorker } from './lib/workAlone.mjs';

const STEPS = {
  types: ['tsc', ['--noEmit']],
  lint: ['biome', ['check', '--error-on-warnings']],
  unit: ['jest', ['--ci', '--maxWorkers=50%']],
  browser: ['playwright', ['test']],
};

const only = process.argv[2];
/**
 * Without an argument `only` is undefined, so every step stays, in the order of STEPS.
 */
const asked = Object.entries(STEPS).filter(([name]) => !only || only === name);

await runWorker('tools/install.mjs');
// Only the browser step needs Chromium and a build, so `npm test -- unit` skips both.
if (asked.some(([name]) => name === 'browser')) {
  await installChromium().catch(error => fail('The browser for the tests could not be installed.', error));
  await runWorker('tools/build.mjs');
}
markInUse('packages');
markInUse('web');

const results = [];
for (const [name, [command, args]] of asked) {
  console.log(`\n${name}`);
  // Success and failure both become a boolean, so a failed step does not keep the later ones from
  // running. The exit code waits until all results are printed.
  const ok = await run(command, args, { show: true }).then(
    () => true,
    () => false,
  );
  results.push([name, ok]);
}

console.log(`\n${results.map(([name, ok]) => `${ok ? 'passed' : 'FAILED'}  ${name}`).join('\n')}`);
if (results.some(([, ok]) => !ok)) process.exit(1);
