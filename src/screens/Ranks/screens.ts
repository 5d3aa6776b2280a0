export { BonusMintRanksCarouselScreen as BonusMintRanksCarousel } from './BonusMintRanksCarouselScreen';
export { BonusMintRanksDetailedInfoScreen as BonusMintRanksInfo } from './BonusMintRanksDetailedInfoScreen';
export { RanksDetailedInfoScreen as RanksDetailedInfo } from './RanksDetailedInfoScreen';
