import Picture from '@assets/scenes/quantum-spin-confirm.svg';
import { View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { StakeSheet } from '@/components/games/Stake/StakeSheet';
import { exactAmount, type GameStake } from '@/components/games/Stake/useGameStake';
import { GamingWalletChangeFeature } from '@/components/payment/PvpBonus/GamingWalletChangeFeature';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { Coin } from '@/utils/coins';
import { priceString } from '@/utils/prices';
import { QuantumSpinChancesTable, QuantumSpinProvablyFair } from './QuantumSpinInfo';

/** What a spin costs, and what it can bring. */
export function QuantumSpinConfirmPlayModal({ stake }: { stake: GameStake }) {
  const { t } = useTexts();
  const price = priceString(exactAmount(stake.priceWei), Coin.vzlv);
  const question = t('HomeScreen.ConfirmPlayModal.title2');
  return (
    <StakeSheet stake={stake} label={`${question}${price}?`} button={t('general.BUTTONS.startPlaying')}>
      <View>
        <BlockHeader
          type="emptyState"
          emptyStateIcon={<Picture />}
          titleComponent={
            <>
              {question}
              <TypoText type="HEADING_H4" colorType="ACCENT">
                {price}
              </TypoText>
              ?
            </>
          }
          text={t('HomeScreen.ConfirmPlayModal.text')}
        />
      </View>
      <QuantumSpinProvablyFair onInfoIconPress={() => stake.leaveFor(ROUTES.QUANTUM_SPIN_PROBABLY_FAIR)} />
      <QuantumSpinChancesTable />
      <GamingWalletChangeFeature />
    </StakeSheet>
  );
}
