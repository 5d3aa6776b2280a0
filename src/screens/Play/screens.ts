export { EnergyInfoScreen } from './EnergyInfoScreen';
export { PlayScreen as Play } from './PlayScreen';
