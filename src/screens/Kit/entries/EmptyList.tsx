/*
 * Shows an empty-list message in two forms, one with a button and one with an animation, and then
 * the button block for the foot of a screen. It holds no state, and the texts come from the
 * translation hook.
 */
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { ButtonKnowledgeBase } from '@/components/frame/ButtonKnowledgeBase/ButtonKnowledgeBase';
import { useTexts } from '@/i18n/useTexts';
import { Sample } from '../Sample';

/**
 * The first list's button has a handler that does nothing, so pressing it changes nothing here.
 * The second list gets neither button text nor handler.
 */
export default function EmptyLists() {
  const { t } = useTexts();
  return (
    <>
      <Sample name="with a button">
        <EmptyList
          emptyTitle={t('wallet.rewards.empty.title')}
          emptyText={t('wallet.rewards.empty.text')}
          emptyButtonText={t('wallet.rewards.empty.button')}
          onPressButton={() => {}}
        />
      </Sample>
      <Sample name="animation">
        <EmptyList
          withAnimation="cry"
          emptyTitle={t('general.errors.emptyErrorScreen.title')}
          emptyText={t('general.errors.emptyErrorScreen.text')}
        />
      </Sample>
      <Sample name="foot of a screen">
        <ButtonsBottom title={t('general.continue')} safe>
          <Button type="outline" size="md" title={t('general.BUTTONS.maybeLater')} />
          <ButtonKnowledgeBase />
        </ButtonsBottom>
      </Sample>
    </>
  );
}
