import { compileContracts } from '../sandbox/chain/compile';
import { exportClient } from '../sandbox/runner/client';

/** Once, before the tests start side by side. */
export default () => Promise.all([exportClient(), compileContracts()]);
