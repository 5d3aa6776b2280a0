import {
  createNavigatorFactory,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
  useTheme,
} from '@react-navigation/native';
import type {
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { Component, createRef, type CSSProperties, type ReactNode } from 'react';

const TIMING = { duration: 240, easing: 'cubic-bezier(0.25, 0.8, 0.25, 1)' };
const wantsRest = matchMedia('(prefers-reduced-motion: reduce)');

/** Under a swipe from its edge, the browser has moved the page itself. */
let hasMoved = false;
addEventListener('popstate', event => {
  hasMoved = Boolean(event.hasUAVisualTransition);
});

type Scene = { key: string; isModal: boolean; content: ReactNode };
type Props = { scenes: Scene[]; background: string; border: string };

/** Shows the last of its screens. When that changes, the upper one moves over the lower one, as on a phone. */
class Scenes extends Component<Props> {
  open = createRef<HTMLDivElement>();
  moves: Animation[] = [];

  /** The open screen as it stands, also when React is about to take it away. */
  override getSnapshotBeforeUpdate({ scenes }: Props) {
    const shell = this.open.current;
    const key = scenes.at(-1)?.key;
    if (!shell || key === this.props.scenes.at(-1)?.key) return null;
    for (const move of this.moves.splice(0)) move.finish();
    const isStill = wantsRest.matches || hasMoved;
    hasMoved = false;
    if (isStill) return null;
    if (this.props.scenes.some(scene => scene.key === key)) return shell;

    const picture = shell.cloneNode() as HTMLDivElement;
    if (!picture.moveBefore) return null; // would lose how far its lists are scrolled
    picture.inert = true;
    picture.ariaHidden = 'true';
    shell.after(picture);
    while (shell.firstChild) picture.moveBefore(shell.firstChild, null);
    return picture;
  }

  override componentDidUpdate({ scenes: before }: Props, _state: unknown, left: HTMLDivElement | null) {
    const { scenes } = this.props;
    const opened = this.open.current;
    if (!left || !opened) return;
    const isIn = (list: Scene[], scene?: Scene) => list.some(({ key }) => key === scene?.key);
    const isBack = isIn(before, scenes.at(-1));
    const isModal = (isBack ? before : scenes).at(-1)?.isModal;
    const above = ['none', isModal ? 'translateY(100%)' : 'translateX(100%)'];
    const below = ['none', isModal ? 'none' : 'translateX(-25%)'];

    const leave = left.animate({ transform: isBack ? above : below }, TIMING);
    if (!isIn(scenes, before.at(-1))) leave.onfinish = () => left.remove();
    this.moves = [
      leave,
      left.animate({ display: ['flex', 'flex'] }, TIMING), // by itself, or the processor would have to move the screen
      opened.animate({ transform: (isBack ? below : above).toReversed() }, TIMING),
    ];
  }

  override render() {
    const { scenes, background, border } = this.props;
    const boxShadow = `0 0 0 1px ${border}, 0 0 40px rgba(0, 0, 0, 0.2)`; // shows while it moves
    return (
      <div style={frame}>
        {scenes.map(({ key, content }, index) => {
          const isOpen = index === scenes.length - 1;
          return (
            <div
              key={key}
              ref={isOpen ? this.open : undefined}
              inert={!isOpen}
              aria-hidden={!isOpen}
              style={{ ...scene, background, boxShadow, display: isOpen ? 'flex' : 'none' }}
            >
              {content}
            </div>
          );
        })}
      </div>
    );
  }
}

const frame: CSSProperties = { position: 'relative', flex: 1, overflow: 'clip' };
const scene: CSSProperties = {
  position: 'absolute',
  inset: 0,
  flexDirection: 'column',
};

function StackNavigator(props: NativeStackNavigatorProps) {
  const { colors } = useTheme();
  const { state, descriptors, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, props);
  const scenes = state.routes.map(({ key }) => ({
    key,
    isModal: descriptors[key]?.options.presentation === 'modal',
    content: descriptors[key]?.render(),
  }));
  return render(<Scenes scenes={scenes} background={colors.background} border={colors.border} />);
}

export const Stack = createNavigatorFactory(StackNavigator)() as (typeof import('./Stack'))['Stack'];
