/*
 * Lists the organisations as selectable cards and saves the marked one. A press on a card only
 * marks it in local state; the save button passes it to `saveOrganization`. The button beside a
 * card opens the details, where another choice can be saved, so the mark here has to give way when
 * the player's charity changes meanwhile. Pressing save with nothing marked shows an alert in
 * place of saving.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { CurrentLabel } from '@/components/controls/CurrentLabel/CurrentLabel';
import { SelectableCard } from '@/components/controls/SelectableCard/SelectableCard';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { List } from '@/components/lists/List/List';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { type Organization, useCharity } from './useCharity';
import { useSetCharity } from './useSetCharity';

/** Lets the player give to another organisation. */
export function CharityEditSelectedOrganizationScreen() {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  const { user } = useUser();
  const { charities, ...loader } = useCharity();
  const { saveOrganization, isSetCharityLoading } = useSetCharity();
  // Undefined while the user isn't loaded or has no charity; the comparisons below work with that
  // too.
  const current = user?.charity;
  // `from` is the id of the charity in force when the card was pressed, and the mark holds only
  // while that is still the current one. With A in force, pressing B stores A and B, and B is
  // marked. If C is then saved from the details, the current id no longer equals A, so C is marked
  // and B is forgotten without an effect to clear it.
  const [choice, setChoice] = useState<{ from?: string; charity?: Organization }>({});
  // Set by a press on save with nothing marked, and not set back. It is read only together with
  // `!marked`, so marking a card hides the alert and enables the button again.
  const [isNothingChosen, setIsNothingChosen] = useState(false);

  // What was marked lasts until the player gives to somebody else.
  const marked = (choice.from === current?.id && choice.charity) || current;
  // If the player has no charity yet and has pressed nothing, both ids are undefined and equal,
  // but `choice.charity` is missing too, so `marked` stays undefined and save leads to the alert.
  return (
    <ModalPage title={t('charity.editOrganization')}>
      <List
        source={loader}
        items={charities}
        canRefresh={false}
        HeaderComponent={
          <TypoText type="BODY_MEDIUM" colorType="SECONDARY" textAlign="center" additionalStyles={styles.text}>
            {t('charity.selectDescription')}
          </TypoText>
        }
        renderItem={({ item }) => (
          <View style={styles.row}>
            <SelectableCard
              isSelected={item.id === marked?.id}
              onPress={() => setChoice({ from: current?.id, charity: item })}
              style={styles.card}
            >
              <CacheImage source={item.logoUrl} style={styles.logo} />
              <View style={styles.name}>
                <TypoText type="SUBHEAD_MEDIUM_SEMIBOLD">{item.name}</TypoText>
                {item.id === current?.id && <CurrentLabel />}
              </View>
            </SelectableCard>
            <View style={styles.details}>
              <Button
                type="outline"
                size="md"
                iconName="arrowRight"
                aria-label={t('charity.organizationDetails')}
                debouncedPress
                onPress={() => navigate(ROUTES.CHARITY_EDIT_DETAILED_ORGANIZATION, { charity: item.id })}
              />
            </View>
          </View>
        )}
      />
      {isNothingChosen && !marked && (
        <TypoText role="alert" type="BODY_SMALL" colorType="CRITICAL" textAlign="center">
          {t('charity.editOrganizationNotChosen')}
        </TypoText>
      )}
      <ButtonsBottom
        safe
        title={t('charity.buttonSave')}
        disabled={isNothingChosen && !marked}
        onPress={() => (marked ? saveOrganization(marked) : setIsNothingChosen(true))}
      />
      <ModalLoader isVisible={isSetCharityLoading} text={t('charity.loadingOrganizationChange')} />
    </ModalPage>
  );
}

/**
 * The card's right padding of 64 keeps the name and the label clear of the details button, which
 * lies over the card 16 from its edge. The row has to hold both, because the button's position and
 * full height are measured against it.
 */
const styles = StyleSheet.create({
  text: { marginHorizontal: scale(20), marginBottom: verticalScale(16) },
  row: { marginHorizontal: scale(20), marginBottom: verticalScale(16) },
  card: { flexDirection: 'row', alignItems: 'center', gap: scale(12), paddingRight: scale(64) },
  name: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(8),
  },
  logo: { width: 40, height: 40, borderRadius: 6 },
  // Beside the card, not in it: each takes its own presses.
  details: { position: 'absolute', right: scale(16), height: '100%', justifyContent: 'center' },
});
