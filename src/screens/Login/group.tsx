import { ROUTES } from '@/navigation/routes';
import { screenGroup } from '@/navigation/screenGroup';

export const login = screenGroup(() => import('./screens'), { [ROUTES.LOGIN]: {} }, { needsSession: false });
