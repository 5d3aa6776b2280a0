import { StyleSheet, View } from 'react-native';
import type { Pet, ReferralUser } from '@/api/types';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Divider } from '@/components/controls/Divider/Divider';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { ExplorerLink } from '@/components/payment/ExplorerLink/ExplorerLink';
import { WalletAddress } from '@/components/payment/WalletAddress/WalletAddress';
import { PetCollectionListItem } from '@/components/pets/PetCollectionListItem/PetCollectionListItem';
import { useTexts } from '@/i18n/useTexts';
import type { ThemeName } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { ReferralExtendedInfo } from './ReferralExtendedInfo';

/** The row of the pet reads less than the pets of one's own have. */
type Referee = Omit<ReferralUser['user'], 'mainPet'> & { mainPet?: object | null };

type Props = { isVisible: boolean; closeAction: () => void; user: Referee };

/** One of the players who were invited. */
export function ModalReferee({ isVisible, closeAction, user }: Props) {
  const { t } = useTexts();
  const themed = useThemedStyles(createStyles);
  return (
    <ModalBottom
      isVisible={isVisible}
      onClose={closeAction}
      modalHeight={700}
      label={t('referrals.modalReferee.title')}
    >
      <View style={styles.content}>
        <BlockHeader title={t('referrals.modalReferee.title')} text={t('referrals.modalReferee.text')} />
        <View style={themed.card}>
          {user.mainPet && (
            <>
              <PetCollectionListItem pet={user.mainPet as Pet} disabled />
              <Divider />
            </>
          )}
          <ReferralExtendedInfo user={user} />
        </View>
        <View style={styles.wallet}>
          <WalletAddress
            address={user.walletAddress}
            userName={user.username}
            shouldUseUsername={Boolean(user.username)}
          />
          <ExplorerLink walletAddress={user.walletAddress} />
        </View>
      </View>
    </ModalBottom>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(20), paddingHorizontal: scale(20), paddingVertical: verticalScale(32) },
  wallet: { alignItems: 'center', gap: verticalScale(16) },
});

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({ card: { ...stylesContainerWithBorderDefault(theme), gap: verticalScale(16) } });
