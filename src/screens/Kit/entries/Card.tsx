/*
 * Shows three kinds of card: clickable ones, button cards and feature cards, in their normal,
 * disabled and loading states. The first two clickable cards form a working choice between coins
 * through one piece of local state; the other cards are fixed. Many of them share one translated
 * paragraph, so that differences in layout come from the card and not from its text.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ButtonCard } from '@/components/controls/ButtonCard/ButtonCard';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { ClickableCard } from '@/components/controls/ClickableCard/ClickableCard';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { useTexts } from '@/i18n/useTexts';
import { Sample } from '../Sample';

export default function Cards() {
  const { t } = useTexts();
  const text = t('staking.welcomeScreen.calculation.text');
  // One string for the whole group makes the choice exclusive: pressing ZLVP replaces ZLV, and the
  // comparison with each coin then marks ZLVP alone. Pressing the selected card again leaves it
  // selected.
  const [selected, setSelected] = useState('ZLV');
  // Button cards stand in pairs inside plain row views, because a Sample without row stacks its
  // children. The opacity card gets a coloured view behind it, so that it is seen against a strong
  // colour and not the pane's own background.
  return (
    <>
      <Sample name="clickable">
        {['ZLV', 'ZLVP'].map(coin => (
          <ClickableCard
            key={coin}
            title={coin}
            text={text}
            icon={<CoinIcon slug={coin} size={32} />}
            withArrow
            isSelected={coin === selected}
            onPress={() => setSelected(coin)}
          />
        ))}
        <ClickableCard title={t('general.comingSoon')} text={t('general.comingSoonDesc')} iconName="lock" disabled />
        <ClickableCard
          title={t('ModalShareOrSave.title')}
          text={t('ModalShareOrSave.text')}
          iconName="download"
          loading
          loadingText={t('ModalShareOrSave.loading')}
        />
      </Sample>
      <Sample name="buttons">
        <View style={{ flexDirection: 'row', gap: 12 }}>
          <ButtonCard title={t('wallet.gaming.gamingWalletButtons.topUp')} iconName="download" />
          <ButtonCard title={t('wallet.gaming.gamingWalletButtons.withdraw')} iconName="share" labelCount={1} />
        </View>
        <View style={{ flexDirection: 'row', gap: 12 }}>
          <ButtonCard title={t('wallet.rewards.stakeButton')} iconName="stake" disabled />
          <ButtonCard title={t('wallet.rewards.claimButton')} iconName="pencil" loading />
        </View>
      </Sample>
      <Sample name="features">
        <CardFeatureInfo
          title={t('staking.welcomeScreen.calculation.title')}
          text={text}
          icon={<CoinIcon slug="VZLV" size={48} />}
        />
        <CardFeatureInfo
          title={t('detailedPet.age.modalWhatIsAge.title')}
          text={text}
          warningText={text}
          onAdditionalButton={() => {}}
        />
        <CardFeatureInfo title={t('detailedPet.earnings.title')} text={text} loading />
        <View style={{ padding: 12, backgroundColor: '#8099FF' }}>
          <CardFeatureInfo
            type="opacity"
            title={t('detailedPet.matching.title')}
            text={text}
            onAdditionalButton={() => {}}
          />
        </View>
      </Sample>
    </>
  );
}
