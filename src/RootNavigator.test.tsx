import './RootNavigator';
import { ROUTES } from '@/navigation/routes';
import { hasScreen } from '@/navigation/screenGroup';

test('every route has its screen', () => {
  expect(Object.values(ROUTES).filter(name => !hasScreen(name))).toEqual([]);
});
