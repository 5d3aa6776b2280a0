import { PassCodeWelcome } from '@/components/AppLock/PassCodeWelcome';

export const PassCodeWelcomeScreen = () => <PassCodeWelcome />;
