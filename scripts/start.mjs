// npm start: everything that the game needs on this machine, and the client in a browser.
import { createRequire } from 'node:module';
import { installPackages } from './install.mjs';

installPackages();
const require = createRequire(import.meta.url);
require('tsx/cjs');
require('../sandbox/runner/develop.ts');
