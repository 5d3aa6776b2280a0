export { ComingSoon as Play, ComingSoon as EnergyInfoScreen } from '@/components/frame/ComingSoon/ComingSoon';
