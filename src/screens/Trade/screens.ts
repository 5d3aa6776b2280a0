export {
  ComingSoon as WalletTradeMain,
  ComingSoon as WalletTradeChart,
  ComingSoon as WalletTradeSuccess,
} from '@/components/frame/ComingSoon/ComingSoon';
