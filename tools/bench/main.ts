/*
 * Runs the measures of one folder one after another and prints their rows as a table while it
 * goes. Names on the command line choose the measures and their order, and without names the whole
 * folder runs. An unknown name stops the run before the first measure starts.
 */
import { readdirSync } from 'node:fs';
import { cpus, loadavg } from 'node:os';
import path from 'node:path';
import type { Row } from './Row';

const FOLDER = path.join(__dirname, 'measures');
/**
 * The last column needs no padding. Longer text is not cut, it only shifts what follows.
 */
const WIDTHS = [60, 14];

function print(rows: Row[]): void {
  for (const row of rows) console.log(row.map((text = '', column) => text.padEnd(WIDTHS[column] ?? 0)).join('  '));
}

async function main(): Promise<void> {
  const names = readdirSync(FOLDER).map(file => path.parse(file).name);
  const asked = process.argv.slice(2);
  const unknown = asked.filter(name => !names.includes(name));
  if (unknown.length > 0) throw new Error(`No measure "${unknown.join('", "')}": there are ${names.join(', ')}`);

  print([['What', 'Measured', 'Wanted']]);
  for (const name of asked.length > 0 ? asked : names) {
    const { measure }: { measure: () => Promise<Row[]> } = await import(`./measures/${name}`);
    print(await measure());
  }
  // The average over the last minute, so it includes the load of the bench itself.
  const [load] = loadavg();
  if (load > cpus().length / 2)
    console.log(`\nThe machine was busy (load ${load.toFixed(0)}): repeat it on an idle one.`);
}

main().catch(error => {
  console.error(error);
  process.exit(1);
});
