import Adult from '@assets/scenes/age-adult.svg';
import Baby from '@assets/scenes/age-baby.svg';
import Old from '@assets/scenes/age-old.svg';
import Young from '@assets/scenes/age-young.svg';

const pictures: Partial<Record<string, typeof Baby>> = { Baby, Young, Adult, Old };

/** The picture of a pet's age; none for an age that the client doesn't know. */
export function AgeIcon({ slug, size = 72 }: { slug: string; size?: number }) {
  const Picture = pictures[slug];
  return Picture ? <Picture width={size} height={size} /> : null;
}
