import Star from '@assets/scenes/result-star.svg';

/** The score of the runner game. */
export const StarIcon = ({ size = 28 }: { size?: number }) => <Star width={size} height={size} />;
