import { FlatList, TextInput } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { InfoIcon } from '@/components/controls/InfoIcon/InfoIcon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import { Sample } from '../Sample';

const LONG = 'Каждый питомец восстанавливает силы, когда вы его кормите и даёте ему отдохнуть. '.repeat(30);

export default function Sheets() {
  const small = useVisibleHook();
  const long = useVisibleHook();
  const list = useVisibleHook();
  const second = useVisibleHook();
  return (
    <Sample name="sheets" row>
      <Button size="md" title="Small" onPress={small.open} />
      <Button size="md" title="Long" onPress={long.open} />
      <Button size="md" title="List" onPress={list.open} />
      <ModalBottom isVisible={small.isVisible} onClose={small.close} titleText="Sort By">
        <TextInput autoFocus aria-label="Name" />
        <Button title="Toast" onPress={() => toastErrorUnknown()} />
        <InfoIcon tooltipContent="Above the sheet" />
      </ModalBottom>
      <ModalBottom isVisible={list.isVisible} onClose={list.close} modalHeight="50%" titleText="Список" ownScroll>
        <FlatList
          data={Array.from({ length: 100 }, (_, index) => index)}
          renderItem={({ item }) => <TypoText type="BODY_BIG">{item}</TypoText>}
        />
      </ModalBottom>
      <ModalBottom
        isVisible={long.isVisible}
        onClose={long.close}
        modalHeight="80%"
        titleText="Как восстановить энергию вашего питомца"
        additionalText="Несколько советов для начинающих"
      >
        <TypoText type="BODY_MEDIUM">{LONG}</TypoText>
        <Button title="Second" onPress={second.open} />
        <ModalBottom
          isVisible={second.isVisible}
          onClose={second.close}
          swipeDirection={['down', 'right']}
          animation={{ animationIn: 'slideInRight', animationOut: 'slideOutRight' }}
        >
          <TypoText type="HEADING_H5">No title</TypoText>
        </ModalBottom>
      </ModalBottom>
    </Sample>
  );
}
