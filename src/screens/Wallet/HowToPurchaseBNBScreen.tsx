/*
 * Builds a help page out of translated steps, with the wallet's own address placed just before the
 * last step. Two settings decide which extras appear: one the video, the other the closing block
 * of links to the exchange. Those links are put together on each render from the exchange's
 * address, the player's language and the paths in PAGES.
 */
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { HostedVideo } from '@/components/frame/HostedVideo/HostedVideo';
import { WalletAddress } from '@/components/payment/WalletAddress/WalletAddress';
import { useTexts } from '@/i18n/useTexts';
import { useKeys } from '@/providers/WalletProvider/WalletProvider';
import { settings } from '@/utils/env';
import { Guide, GuideBlock, GuideLinks, GuideStep } from './components/Guide';

/** What the exchange has to read, after its address and the language. */
const PAGES = [
  ['buy', '/how-to-buy/bnb'],
  ['withdraw', '/support/faq/how-to-withdraw-from-binance-115003670492'],
  [
    'status',
    '/support/faq/how-to-check-cryptocurrency-transaction-status-on-blockchain-a6f58adc6f5640f8af08aa70a55760f7',
  ],
] as const;

/** How to get the coin that pays the chain's fees. */
export function HowToPurchaseBNBScreen() {
  const { t, locale } = useTexts();
  // Without wallet data the address row is left out and the steps around it stay, so their texts
  // have to read well either way.
  const { walletData } = useKeys();
  const { bnbVideoUrl, bnbExchangeUrl } = settings;
  // This becomes a segment of the link's path. With a base of E, locale uk gives
  // E/uk-UA/how-to-buy/bnb, while en stays as it is and gives E/en/how-to-buy/bnb.
  const language = locale === 'uk' ? 'uk-UA' : locale;
  // Each id in PAGES is also the tail of a text key, so a new page needs a text of the same name
  // under resourceBlock.
  return (
    <Guide title={t('howTo.purchaseBNB.screenTitle')}>
      <BlockHeader title={t('howTo.purchaseBNB.title')} text={t('howTo.purchaseBNB.text')} />
      {bnbVideoUrl && <HostedVideo uri={bnbVideoUrl} title={t('howTo.purchaseBNB.title')} />}
      <GuideBlock title={t('howTo.purchaseBNB.guideBlock.title')}>
        <GuideStep>{t('howTo.purchaseBNB.guideBlock.first')}</GuideStep>
        <GuideStep>{t('howTo.purchaseBNB.guideBlock.second')}</GuideStep>
        <GuideStep>{t('howTo.purchaseBNB.guideBlock.third')}</GuideStep>
        <GuideStep>{t('howTo.purchaseBNB.guideBlock.fourth')}</GuideStep>
        <GuideStep>
          {t('howTo.purchaseBNB.guideBlock.fiveStepOne')}
          <TypoText type="SUBHEAD_SMALL_BOLD">{t('howTo.purchaseBNB.guideBlock.fiveBold')}</TypoText>
          {t('howTo.purchaseBNB.guideBlock.fiveStepTwo')}
        </GuideStep>
        {walletData && <WalletAddress shouldTruncate={false} address={walletData.wallet.address} />}
        <GuideStep>{t('howTo.purchaseBNB.guideBlock.six')}</GuideStep>
      </GuideBlock>
      {bnbExchangeUrl && (
        <GuideBlock title={t('howTo.purchaseBNB.resourceBlock.title')}>
          <GuideLinks
            links={PAGES.map(([id, path]) => ({
              id,
              text: t(`howTo.purchaseBNB.resourceBlock.${id}`),
              uri: `${bnbExchangeUrl}/${language}${path}`,
            }))}
          />
        </GuideBlock>
      )}
    </Guide>
  );
}
