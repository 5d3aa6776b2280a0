/*
 * Shows the wallet's address as a QR code and as text, or a loader while there is no wallet data.
 * The address doesn't depend on `coin`, which changes only the title and, for BNB, adds a button
 * to an explanation of how to buy it. That button closes this sheet and the one below it, if there
 * is one, before it navigates.
 */
import { StyleSheet, View } from 'react-native';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { Button } from '@/components/controls/Button/Button';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { WalletAddress } from '@/components/payment/WalletAddress/WalletAddress';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useKeys } from '@/providers/WalletProvider/WalletProvider';
import { verticalScale } from '@/theme/scaling';
import { Coin } from '@/utils/coins';
import { waitForModal } from '@/utils/delays';
import { QrCodeImage } from './QrCodeImage';

type Props = {
  isVisible: boolean;
  setIsVisible: (value: boolean) => void;
  /**
   * Without a coin the sheet has the general deposit title and no purchase button.
   */
  coin?: Coin;
  titleText?: string;
  modalHeight?: number | `${number}%`;
  /** Stands over another sheet, which `closeFirstModal` closes when the player leaves for an explanation. */
  secondModal?: boolean;
  /**
   * Typed to take `false`, so a `setIsVisible` setter fits as well as a function without
   * parameters.
   */
  closeFirstModal?: (value: false) => void;
  /** In place of `setIsVisible(false)` when the player closes the sheet. */
  handleClose?: () => void;
};

/** The player's own address, for coins that come from elsewhere. */
export function ModalDeposit({
  isVisible,
  setIsVisible,
  coin,
  titleText,
  modalHeight = 700,
  secondModal = false,
  closeFirstModal,
  handleClose,
}: Props) {
  const { t } = useTexts();
  const { push } = useNavigation();
  const { walletData } = useKeys();
  const address = walletData?.wallet.address;

  // The order matters: both sheets are told to close, and the new screen is pushed only after the
  // wait, so that it doesn't open while they are still on their way out. `handleClose` is not
  // called here, since the player leaves for another screen rather than just closing the sheet.
  const explainPurchase = async () => {
    setIsVisible(false);
    closeFirstModal?.(false);
    await waitForModal();
    push(ROUTES.HOW_TO_PURCHASE_BNB);
  };

  // As a second sheet it slides in from the right and can also be swiped away to the right, in
  // line with that movement; alone it is swiped down only.
  return (
    <ModalBottom
      isVisible={isVisible}
      onClose={handleClose ?? (() => setIsVisible(false))}
      titleText={titleText ?? (coin ? t('wallet.depositBEP', { coin }) : t('wallet.deposit'))}
      modalHeight={modalHeight}
      swipeDirection={secondModal ? ['right', 'down'] : 'down'}
      animation={secondModal ? { animationIn: 'slideInRight', animationOut: 'slideOutRight' } : undefined}
    >
      <View style={styles.content}>
        {address ? (
          <>
            <QrCodeImage link={address} />
            <WalletAddress address={address} />
          </>
        ) : (
          <LoadingComponent />
        )}
        <AlertCard type="warning" text={t('wallet.warning')} />
        {coin === Coin.bnb && (
          <Button
            type="text"
            size="md"
            title={t('wallet.howToPurchaseBNB')}
            iconName="question"
            onPress={explainPurchase}
            containerStyle={styles.link}
          />
        )}
      </View>
    </ModalBottom>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: verticalScale(20) },
  link: { alignSelf: 'center' },
});
