import Logo from '@assets/marks/dazad.svg';

type Props = { width: number; height: number; color: string };

/** The exchange's name, as large as fits, from the left. */
export const DazadLogo = (props: Props) => <Logo {...props} preserveAspectRatio="xMinYMid meet" />;
