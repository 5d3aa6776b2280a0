import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { Sample } from '../Sample';

const LONG = 'Кормите питомцев каждый день, чтобы они оставались здоровыми и приносили больше наград. '.repeat(10);

export default function Headers() {
  return (
    <>
      <Sample name="primary">
        <BlockHeader title="My Collection" text="Your pets and what they need" textInfoOnPress={() => {}} />
        <BlockHeader
          title="Коллекция моих питомцев и наград"
          additionalTitle=" +5"
          onAdditionalButtonPress={() => {}}
          text="Выберите питомца."
          additionalText=" Новинка!"
        />
        <BlockHeader title="Fairness" dropDownText={LONG} />
      </Sample>
      <Sample name="empty state">
        <BlockHeader
          type="emptyState"
          emptyStateIcon={<ImageZolvard type="happy" />}
          title="Здесь пока ничего нет"
          text="Создайте первого питомца, и он появится здесь"
        />
      </Sample>
    </>
  );
}
