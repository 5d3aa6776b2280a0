export { TradeChartScreen as WalletTradeChart } from './TradeChartScreen';
export { TradeMainScreen as WalletTradeMain } from './TradeMainScreen';
export { TradeSuccessScreen as WalletTradeSuccess } from './TradeSuccessScreen';
