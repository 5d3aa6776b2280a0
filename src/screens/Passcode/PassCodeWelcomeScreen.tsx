import { PassCodeWelcome } from '@/components/frame/AppLock/PassCodeWelcome';

export const PassCodeWelcomeScreen = () => <PassCodeWelcome />;
