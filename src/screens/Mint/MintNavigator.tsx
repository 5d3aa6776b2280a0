import { innerStack } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';
import { MintProvider } from '@/providers/MintProvider/MintProvider';

const MintStack = innerStack(ROUTES.MINT_ROOT);

export const MintNavigator = () => (
  <MintProvider>
    <MintStack />
  </MintProvider>
);
