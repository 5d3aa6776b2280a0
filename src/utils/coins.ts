import {
  type Amount,
  balanceFromWei,
  compareAmounts,
  type FormattedBalance,
  multiply,
  toFixedDecimals,
  valueToWei,
} from './amounts';

export const Coin = {
  bnb: 'BNB',
  busd: 'BUSD',
  zlv: 'ZLV',
  zlvp: 'ZLVP',
  zlvai: 'ZLVAI',
  /** The rewards held by the server. */
  vzlvp: 'VZLVP',
  /** The gaming balance held by the server. */
  vzlv: 'VZLV',
  crd: 'VZLV',
  zlvGold: 'ZLV_GOLD',
  usdt: 'USDT',
} as const;
export type Coin = (typeof Coin)[keyof typeof Coin];

/** What the explainers of the rewards show as "{{percent}}". */
export const REWARD_UNLOCK_PERCENT = 1;

/** One coin of the player's own wallet. */
export type CoinBalance = {
  name: Coin;
  value: string;
  presentationValueLong: string;
  presentationValueShort: string;
  valueDollars: string;
  /** Null for the chain's own coin. */
  contractAddress: string | null;
  exchangeRate: number | string;
};

export type WalletBalance = {
  bnb: CoinBalance;
  busd: CoinBalance;
  zlv: CoinBalance;
  zlvp: CoinBalance;
  nft: { name: 'NFTS'; value: number; tokens: string[]; contractAddress: string };
};

/** One reading of a wallet from the chain. */
export type ChainBalances = Record<'bnb' | 'busd' | 'zlv' | 'zlvp', FormattedBalance> & {
  nftsCount: number;
  tokens: string[];
};

type DollarRates = Record<'bnbusd' | 'busdusd' | 'zlvusd' | 'zlvpusd', number | string>;
type Contracts = Record<
  'busdContractAddress' | 'zlvTokenContractAddress' | 'zlvpContractAddress' | 'nftZolvaneContractAddress',
  string
>;

/** "0.0" without a rate; small results keep a third decimal. */
export function calculateExchangeRate(amount: Amount, rate: number | string | null | undefined): string {
  if (!rate || Number.isNaN(Number(rate))) return '0.0';
  const product = multiply(amount, rate);
  return toFixedDecimals(product, compareAmounts(product, '0.01') < 0 ? 3 : 2);
}

/** The most that a player may send or spend: the fee is kept back from the coin that pays it. */
export function getMaxValue(coin: CoinBalance | null | undefined, fee?: Amount): string {
  if (coin?.name !== Coin.bnb || !fee) return coin?.presentationValueLong ?? '0';
  const rest = BigInt(valueToWei(coin.value)) - BigInt(valueToWei(fee));
  return rest > 0n ? balanceFromWei(rest).valueLong : '0';
}

export function mapBalances(chain: ChainBalances, rates: DollarRates, config: Contracts): WalletBalance {
  const coin = (
    name: Coin,
    { value, valueLong, valueShort }: FormattedBalance,
    exchangeRate: number | string,
    contractAddress: string | null,
  ): CoinBalance => ({
    name,
    value,
    presentationValueLong: valueLong,
    presentationValueShort: valueShort,
    valueDollars: calculateExchangeRate(value, exchangeRate),
    contractAddress,
    exchangeRate,
  });
  return {
    bnb: coin(Coin.bnb, chain.bnb, rates.bnbusd, null),
    busd: coin(Coin.busd, chain.busd, rates.busdusd, config.busdContractAddress),
    zlv: coin(Coin.zlv, chain.zlv, rates.zlvusd, config.zlvTokenContractAddress),
    zlvp: coin(Coin.zlvp, chain.zlvp, rates.zlvpusd, config.zlvpContractAddress),
    nft: {
      name: 'NFTS',
      value: chain.nftsCount,
      tokens: chain.tokens,
      contractAddress: config.nftZolvaneContractAddress,
    },
  };
}
