import { Button } from '@/components/Button/Button';
import { ButtonKnowledgeBase } from '@/components/ButtonKnowledgeBase/ButtonKnowledgeBase';
import { ButtonsBottom } from '@/components/ButtonsBottom/ButtonsBottom';
import { EmptyList } from '@/components/EmptyList/EmptyList';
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
