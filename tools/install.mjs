import { installPackages } from './lib/packages.mjs';
import { fail } from './lib/run.mjs';

await installPackages().catch(error => fail('The packages could not be installed.', error));
