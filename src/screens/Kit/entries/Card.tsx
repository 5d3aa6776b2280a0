import { useState } from 'react';
import { View } from 'react-native';
import { ButtonCard } from '@/components/controls/ButtonCard/ButtonCard';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { ClickableCard } from '@/components/controls/ClickableCard/ClickableCard';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { Sample } from '../Sample';

const TEXT = 'Загрузите изображение из галереи или сделайте снимок, чтобы оформить карточку по-своему';

export default function Cards() {
  const [selected, setSelected] = useState('ZLV');
  return (
    <>
      <Sample name="clickable">
        {['ZLV', 'ZLVP'].map(coin => (
          <ClickableCard
            key={coin}
            title={coin}
            text={TEXT}
            icon={<CoinIcon slug={coin} size={32} />}
            withArrow
            isSelected={coin === selected}
            onPress={() => setSelected(coin)}
          />
        ))}
        <ClickableCard title="Disabled" text="Not now" iconName="lock" disabled />
        <ClickableCard title="Busy" text="Please wait" iconName="download" loading loadingText="Preparing content.." />
      </Sample>
      <Sample name="buttons">
        <View style={{ flexDirection: 'row', gap: 12 }}>
          <ButtonCard title="Download" iconName="download" />
          <ButtonCard title="Поделиться с друзьями" iconName="share" labelCount={1} />
          <ButtonCard title="Off" iconName="stake" disabled />
          <ButtonCard title="Busy" iconName="pencil" loading />
        </View>
      </Sample>
      <Sample name="features">
        <CardFeatureInfo title="Boost Calculation" text={TEXT} icon={<CoinIcon slug="VZLV" size={48} />} />
        <CardFeatureInfo title="Age" text={TEXT} warningText={TEXT} onAdditionalButton={() => {}} />
        <CardFeatureInfo title="Loading" text={TEXT} loading />
        <View style={{ padding: 12, backgroundColor: '#8099FF' }}>
          <CardFeatureInfo type="opacity" title="On colour" text={TEXT} onAdditionalButton={() => {}} />
        </View>
      </Sample>
    </>
  );
}
