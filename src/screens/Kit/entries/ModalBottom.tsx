import { FlatList, TextInput } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { InfoIcon } from '@/components/controls/InfoIcon/InfoIcon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import { Sample } from '../Sample';

export default function Sheets() {
  const { t } = useTexts();
  const small = useVisibleHook();
  const long = useVisibleHook();
  const list = useVisibleHook();
  const second = useVisibleHook();
  return (
    <Sample name="sheets" row>
      <Button size="md" title={t('wallet.rewards.filter.title')} onPress={small.open} />
      <Button size="md" title={t('detailedPet.health.modalWhatIsHealth.title')} onPress={long.open} />
      <Button size="md" title={t('general.KEYS.ranks')} onPress={list.open} />
      <ModalBottom isVisible={small.isVisible} onClose={small.close} titleText={t('wallet.rewards.filter.title')}>
        <TextInput autoFocus aria-label={t('login.labelEmail')} />
        <Button title={t('general.BUTTONS.tryAgain')} onPress={() => toastErrorUnknown()} />
        <InfoIcon tooltipContent={t('wallet.rewards.tooltipText')} />
      </ModalBottom>
      <ModalBottom
        isVisible={list.isVisible}
        onClose={list.close}
        modalHeight="50%"
        titleText={t('general.KEYS.ranks')}
        ownScroll
      >
        <FlatList
          data={Array.from({ length: 100 }, (_, index) => index)}
          renderItem={({ item }) => <TypoText type="BODY_BIG">{item}</TypoText>}
        />
      </ModalBottom>
      <ModalBottom
        isVisible={long.isVisible}
        onClose={long.close}
        modalHeight="80%"
        titleText={t('detailedPet.health.modalWhatIsHealth.title')}
        additionalText={t('detailedPet.health.modalWhatIsHealth.card.title')}
      >
        <TypoText type="BODY_MEDIUM">{`${t('detailedPet.health.modalWhatIsHealth.text')} `.repeat(20)}</TypoText>
        <Button title={t('general.BUTTONS.readMore')} onPress={second.open} />
        <ModalBottom
          isVisible={second.isVisible}
          onClose={second.close}
          label={t('detailedPet.health.title')}
          swipeDirection={['down', 'right']}
          animation={{ animationIn: 'slideInRight', animationOut: 'slideOutRight' }}
        >
          <TypoText type="HEADING_H5">{t('detailedPet.health.title')}</TypoText>
        </ModalBottom>
      </ModalBottom>
    </Sample>
  );
}
