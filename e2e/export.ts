import { exportClient } from '../sandbox/runner/client';

/** Once, before the tests start side by side. */
export default exportClient;
