/*
 * Explains the wallet's name in a sheet, with the wallet's address below the text and a button
 * that leads to further reading. Both additions depend on data that may be absent, and the
 * explanation stands without them.
 */
import Picture from '@assets/scenes/space-id.svg';
import { Button } from '@/components/controls/Button/Button';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { WalletAddress } from '@/components/payment/WalletAddress/WalletAddress';
import { useTexts } from '@/i18n/useTexts';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';
import { useKeys } from '@/providers/WalletProvider/WalletProvider';
import { verticalScale } from '@/theme/scaling';
import { settings } from '@/utils/env';

/** Explains the name that stands for the wallet's address. */
export function ModalSpaceId({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const { t } = useTexts();
  const { walletData } = useKeys();
  // Read into a constant so that the check below also holds inside the press handler. Without a
  // configured address there is no button at all, not a disabled one.
  const { spaceIdUrl } = settings;
  // The address appears only once walletData exists, since wallet.address can't be read before
  // that.
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={onClose}
      modalHeight={660}
      picture={<Picture />}
      title={t('SpaceId.modal.title')}
      text={t('SpaceId.modal.text')}
      buttons={
        spaceIdUrl && (
          <Button
            type="text"
            title={t('SpaceId.modal.link')}
            iconName="explore"
            iconDirection="right"
            onPress={() => openUrlOrShowError(spaceIdUrl)}
            containerStyle={{ alignSelf: 'center', marginBottom: verticalScale(16) }}
          />
        )
      }
    >
      {walletData && <WalletAddress address={walletData.wallet.address} />}
    </ExplanationSheet>
  );
}
