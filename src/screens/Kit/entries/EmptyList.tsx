import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { ButtonKnowledgeBase } from '@/components/frame/ButtonKnowledgeBase/ButtonKnowledgeBase';
import { Sample } from '../Sample';

const TEXT = 'Здесь появятся ваши игры, как только вы сыграете в первую из них и узнаете её результат';

export default function EmptyLists() {
  return (
    <>
      <Sample name="with a button">
        <EmptyList emptyTitle="Пока ничего нет" emptyText={TEXT} emptyButtonText="Play" onPressButton={() => {}} />
      </Sample>
      <Sample name="animation">
        <EmptyList withAnimation="cry" emptyTitle="Oops!" emptyText="Something went wrong" />
      </Sample>
      <Sample name="foot of a screen">
        <ButtonsBottom title="Continue" safe>
          <Button type="outline" size="md" title="Maybe Later" />
          <ButtonKnowledgeBase />
        </ButtonsBottom>
      </Sample>
    </>
  );
}
