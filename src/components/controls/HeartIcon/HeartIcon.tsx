import Lost from '@assets/scenes/result-heart-inactive.svg';
import Kept from '@assets/scenes/result-heart.svg';

/** One life of the runner game: kept while it is active. */
export function HeartIcon({ size = 28, isActive = false }: { size?: number; isActive?: boolean }) {
  const Picture = isActive ? Kept : Lost;
  return <Picture width={size} height={size} />;
}
