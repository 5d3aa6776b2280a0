import AsyncStorage from '@react-native-async-storage/async-storage';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Pet } from '@/api/types';
import { Button } from '@/components/controls/Button/Button';
import { Tooltip } from '@/components/controls/Tooltip/Tooltip';
import { FULL_HEALTH } from '@/components/pets/PetCare/useHealUpAmount';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { waitForModal } from '@/utils/delays';
import { isDeadPet } from '@/utils/pets';
import { ModalCollectionMultiplePetsHealUpInfo } from './ModalCollectionMultiplePetsHealUpInfo';

/** "true" once the player wants no more explanation on this device. */
const STORAGE_KEY = 'CollectionAllScreen.multipleHealthShowAgainStorageKey';
const LEAST_PETS = 2;
const TOOLTIP_TIME = 10_000;

const log = (failure: unknown) => Console.error('[HealAllButton]', failure);

/** Feeds all hungry pets at once, if there are several. */
export function HealAllButton({ pets }: { pets: Pet[] }) {
  const { t } = useTexts();
  const { navigate, isFocused } = useNavigation();
  const explanation = useVisibleHook();
  const tooltip = useVisibleHook();
  const isEnabled = pets.filter(pet => pet.health < FULL_HEALTH && !isDeadPet(pet)).length >= LEAST_PETS;

  const openCheckout = async () => {
    explanation.close();
    await waitForModal();
    if (isFocused()) navigate(ROUTES.COLLECTION_MULTIPLE_PETS_HEAL_UP_CHECKOUT);
  };
  const start = async () => {
    const mark = await AsyncStorage.getItem(STORAGE_KEY).catch(log);
    if (mark === 'true') await openCheckout();
    else explanation.open();
  };

  return (
    <>
      <Tooltip
        isVisible={tooltip.isVisible}
        onClose={tooltip.close}
        timeout={TOOLTIP_TIME}
        placement="bottom"
        text={t('collectionsScreen.healAllButtonTooltip')}
      >
        <View>
          <View aria-hidden={!isEnabled}>
            <Button
              size="md"
              iconName="feed"
              aria-label={t('detailedPet.health.infoMultipleHealUp.title')}
              disabled={!isEnabled}
              debouncedPress
              onPress={start}
            />
          </View>
          {!isEnabled && (
            <Pressable
              role="button"
              aria-label={t('detailedPet.health.infoMultipleHealUp.title')}
              onPress={tooltip.open}
              style={styles.whole}
            />
          )}
        </View>
      </Tooltip>
      <ModalCollectionMultiplePetsHealUpInfo
        isVisible={explanation.isVisible}
        closeModal={explanation.close}
        primaryActionModal={openCheckout}
        secondaryActionModal={async () => {
          await AsyncStorage.setItem(STORAGE_KEY, 'true').catch(log);
          await openCheckout();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ whole: { ...StyleSheet.absoluteFill, borderRadius: 1000 } });
