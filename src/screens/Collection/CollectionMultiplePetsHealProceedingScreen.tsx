/*
 * Follows a run of feedings, one row for each pet, while the hook does the work. The hook supplies
 * the transactions as they progress, an error with its retry, and the question asked before
 * leaving. This component keeps no state and only draws what it is given. The error card sits
 * outside the list, so it stays in view however far the rows are scrolled.
 */
import Picture from '@assets/scenes/proceeding-multiple-heal-up.svg';
import { FlatList, StyleSheet } from 'react-native';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { scale, verticalScale } from '@/theme/scaling';
import { HealthPetCollectionListItem } from './components/HealthPetCollectionListItem';
import { useHealProceeding } from './useHealProceeding';

type Props = ScreenProps<typeof ROUTES.COLLECTION_MULTIPLE_PETS_HEAL_UP_PROCEEDING>;

/** Shows how one pet after another is fed. */
export function CollectionMultiplePetsHealProceedingScreen({ route }: Props) {
  const { t } = useTexts();
  // The error and the question of leaving are independent: the modal can open over a failed run as
  // well as over one still going.
  const { transactions, error, retry, isLeaving, stay, leave } = useHealProceeding(route);
  // Rows are keyed by pet id, so a row stays the same one while its transaction changes state;
  // this needs each pet to occur once in the list. Dismissing the modal counts as staying, the
  // same as its first button, so the run is left only by choosing the second.
  return (
    <Page>
      <NavigationBar backIcon="close" filled={false} />
      <FlatList
        data={transactions}
        keyExtractor={({ pet }) => pet.id}
        renderItem={({ item }) => <HealthPetCollectionListItem data={item} />}
        ListHeaderComponent={
          <BlockHeader
            type="emptyState"
            emptyStateIcon={<Picture />}
            title={t('detailedPet.health.proceedingMultipleHealUp.title')}
            text={t('detailedPet.health.proceedingMultipleHealUp.text')}
            containerStyle={styles.header}
          />
        }
        contentContainerStyle={styles.content}
      />
      {error && (
        <AlertCard
          type="error"
          text={t('detailedPet.health.proceedingMultipleHealUp.error')}
          actionButtonIcon="restore"
          onAction={retry}
          containerStyle={styles.alert}
        />
      )}
      <CustomModal
        isVisible={isLeaving}
        icon={<ImageZolvard type="cry" />}
        titleText={t('detailedPet.health.healAllLeave.title')}
        infoText={t('detailedPet.health.healAllLeave.text')}
        firstButtonText={t('detailedPet.health.healAllLeave.keep')}
        onFirstButtonClick={stay}
        secondButtonText={t('detailedPet.health.healAllLeave.leave')}
        onSecondButtonClick={leave}
        onRequestClose={stay}
      />
    </Page>
  );
}

/**
 * The gap applies between all children of the content, the header included. The first row
 * therefore starts 10 + 14 = 24 below the header, while the rows are 10 apart.
 */
const styles = StyleSheet.create({
  content: { gap: 10, paddingHorizontal: scale(20), paddingBottom: verticalScale(24) },
  header: { marginBottom: 14 },
  alert: { marginHorizontal: scale(20), marginBottom: verticalScale(24) },
});
