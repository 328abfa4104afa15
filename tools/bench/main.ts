import { cpus, loadavg } from 'node:os';
import { measureBackend } from './backend';
import { measureFrames } from './frames';
import { measureMemory } from './memory';
import type { Row } from './Row';
import { measureStart } from './start';
import { measureTraining } from './training';

const GROUPS: Record<string, () => Promise<Row[]>> = {
  start: measureStart,
  training: measureTraining,
  frames: measureFrames,
  memory: measureMemory,
  backend: measureBackend,
};

function print(rows: Row[]): void {
  const widths = [0, 1].map(column => Math.max(...rows.map(row => (row[column] ?? '').length)));
  for (const [what, measured, wanted = ''] of rows) {
    console.log(`${what.padEnd(widths[0])}  ${measured.padEnd(widths[1])}  ${wanted}`.trimEnd());
  }
}

async function main(): Promise<void> {
  const asked = process.argv.slice(2);
  const rows: Row[] = [['What', 'Measured', 'Wanted']];
  for (const [name, measure] of Object.entries(GROUPS)) {
    if (asked.length > 0 && !asked.includes(name)) continue;
    console.log(`Measuring: ${name} ...`);
    rows.push(...(await measure()));
  }
  console.log('');
  print(rows);
  const [load] = loadavg();
  if (load > cpus().length / 2)
    console.log(`\nThe machine was busy (load ${load.toFixed(0)}): repeat it on an idle one.`);
}

main().catch(error => {
  console.error(error);
  process.exit(1);
});
