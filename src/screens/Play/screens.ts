export { ComingSoon as EnergyInfoScreen } from '@/components/frame/ComingSoon/ComingSoon';

export { PlayScreen as Play } from './PlayScreen';
