import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { NavigationWallet } from '@/components/frame/NavigationWallet/NavigationWallet';
import { ModalMainnet } from '@/components/payment/ModalMainnet/ModalMainnet';
import { TransactionTypeIcon } from '@/components/payment/TransactionTypeIcon/TransactionTypeIcon';
import { BannersCarousel } from '@/components/players/Banners/BannersCarousel';
import { SpaceIdCard } from '@/components/players/Banners/SpaceIdCard';
import { useTexts } from '@/i18n/useTexts';
import { Sample } from '../Sample';

const TYPES = ['DEPOSIT', 'WITHDRAW', 'MINT', 'SWAP', 'Claim', 'MintBonus', 'Breeding', 'QuantumSpin', 'UNKNOWN'];

export default function Wallet() {
  const { t } = useTexts();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <View style={{ marginHorizontal: -20 }}>
        <NavigationWallet currentNavigation="NFT" />
      </View>
      <Sample name="types of transactions" row>
        {TYPES.map(type => (
          <TransactionTypeIcon key={type} type={type} />
        ))}
      </Sample>
      <Sample name="banners" isCut>
        <BannersCarousel />
        <SpaceIdCard />
      </Sample>
      <Sample name="not open yet" row>
        <Button size="md" title={t('ModalMainnet.title')} onPress={() => setIsOpen(true)} />
        <ModalMainnet isVisible={isOpen} onClose={() => setIsOpen(false)} />
      </Sample>
    </>
  );
}
