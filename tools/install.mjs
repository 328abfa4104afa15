import { installPackages } from './lib/packages.mjs';
import { fail } from './lib/run.mjs';
import { workAlone } from './lib/workAlone.mjs';

await workAlone()
  .then(installPackages)
  .catch(error => fail('The packages could not be installed.', error));
