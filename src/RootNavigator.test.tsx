import './RootNavigator';
import { ROUTES } from '@/navigation/routes';
import { preloadScreen } from '@/navigation/screenGroup';

test('every route has its screen', async () => {
  const names = Object.values(ROUTES);
  const missing = await Promise.all(names.map(async name => ((await preloadScreen(name)) ? [] : name)));
  expect(missing.flat()).toEqual([]);
});
