/** Comes before the commands that can't even begin without the packages. */
import { installPackages } from './lib/setup.mjs';

await installPackages();
