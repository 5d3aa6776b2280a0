export {
  ComingSoon as RanksDetailedInfo,
  ComingSoon as BonusMintRanksInfo,
  ComingSoon as BonusMintRanksCarousel,
} from '@/components/ComingSoon/ComingSoon';
