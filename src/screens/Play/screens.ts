export { ComingSoon as Play, ComingSoon as EnergyInfoScreen } from '@/components/ComingSoon/ComingSoon';
