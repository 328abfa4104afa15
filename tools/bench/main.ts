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

const WIDTHS = [60, 14];

function print(rows: Row[]): void {
  for (const row of rows) console.log(row.map((text = '', column) => text.padEnd(WIDTHS[column] ?? 0)).join('  '));
}

async function main(): Promise<void> {
  const asked = process.argv.slice(2);
  print([['What', 'Measured', 'Wanted']]);
  for (const [name, measure] of Object.entries(GROUPS)) {
    if (asked.length === 0 || asked.includes(name)) print(await measure());
  }
  const [load] = loadavg();
  if (load > cpus().length / 2)
    console.log(`\nThe machine was busy (load ${load.toFixed(0)}): repeat it on an idle one.`);
}

main().catch(error => {
  console.error(error);
  process.exit(1);
});
