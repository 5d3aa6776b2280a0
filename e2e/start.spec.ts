/*
 * Opens the client with no options and expects its 'Loading'.
 */
import { expect, test } from './support';

test('the client starts', async ({ open }) => {
  const page = await open();
  await expect(page.getByText('Loading')).toBeVisible();
});
