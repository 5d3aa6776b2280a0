import { Divider } from '@/components/controls/Divider/Divider';
import { CheckoutSummary } from '@/components/payment/Checkout/CheckoutSummary';
import { CheckoutSuccessScreen } from '@/components/payment/CheckoutSuccessScreen/CheckoutSuccessScreen';
import { NewPet } from '@/components/pets/NewPet/NewPet';
import { NewPetDetails } from '@/components/pets/NewPet/NewPetDetails';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { usePair } from './usePair';

/** The draft has become a pet. */
export function NftEvolutionMintPetSuccessScreen({ route }: ScreenProps<typeof ROUTES.NFT_EVOLUTION_MINT_PET_SUCCESS>) {
  const { t } = useTexts();
  const { pet, payment, transactionResult } = route.params;
  const { blockHardwareBack, navigateToCollection } = useNavigation();
  const { reloadUser } = useUser();
  const { refetchPets } = usePlay();
  const { clear } = usePair();
  useOnFocus(blockHardwareBack);
  useOnOpen(() => {
    void reloadUser();
    void refetchPets(true);
  });

  const name = pet.name ?? '';
  return (
    <CheckoutSuccessScreen
      title={t('mintCheckout.successTitle')}
      text={t('mintCheckout.successText')}
      AdditionalComponent={<NewPet picture={pet.imageUrl} name={name} />}
      TransactionDetailsComponent={
        <>
          <NewPetDetails rank={pet.rank} picture={pet.imageUrl} name={name} />
          <Divider />
          <CheckoutSummary payment={payment} transactionResult={transactionResult} />
        </>
      }
      explorerUrl={transactionResult?.explorerUrl}
      buttonMainText={t('mintCheckout.backToCollection')}
      onPressButtonMain={() => {
        navigateToCollection();
        clear();
      }}
    />
  );
}
