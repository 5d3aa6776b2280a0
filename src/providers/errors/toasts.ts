import { i18n } from '@/i18n/i18n';
import { verticalScale } from '@/theme/scaling';

export type ToastType = 'success' | 'error' | 'info' | 'warning' | 'mysteryBoxBanner';
export type ToastPosition = 'top' | 'bottom';

export type Toast = {
  type: ToastType;
  title?: string;
  text?: string;
  position: ToastPosition;
  bottomOffset: number;
  onPress?: () => void;
  onHide?: () => void;
};

/** A place that can draw the toast: the app's own, and those of dialogs that cover it. */
type ToastHost = {
  /** `isMoving` when the toast goes from one place to another: it is in one of them at a time. */
  draw: (toast?: Toast, isMoving?: boolean) => void;
  isFocused: () => boolean;
};

const DEFAULT_TIME = 3000;
const DEFAULT_OFFSET = 50;

const hosts: ToastHost[] = [];
/** Where the toast stands. */
let drawing: ToastHost | undefined;
let toast: Toast | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Hands the toast to the topmost place; one that closes leaves it to the next. A banner stays below the dialogs. */
function draw() {
  const open = hosts.filter(({ isFocused }) => isFocused());
  const former = drawing;
  drawing = toast && open.at(toast.type === 'mysteryBoxBanner' ? 0 : -1);
  const isMoving = Boolean(former && drawing && drawing !== former);
  if (drawing !== former) former?.draw(undefined, isMoving);
  drawing?.draw(toast, isMoving);
}

export function addToastHost(host: ToastHost) {
  hosts.push(host);
  if (toast) draw();
  return () => {
    hosts.splice(hosts.indexOf(host), 1);
    if (drawing === host) draw();
  };
}

export function toastHide() {
  clearTimeout(timer);
  const hidden = toast;
  toast = undefined;
  draw();
  hidden?.onHide?.();
}

function show({
  position,
  bottomOffset = DEFAULT_OFFSET,
  time = DEFAULT_TIME,
  ...rest
}: Pick<Toast, 'type' | 'title' | 'text' | 'onPress' | 'onHide'> & {
  position?: ToastPosition | '';
  bottomOffset?: number;
  time?: number;
}) {
  toastHide();
  toast = { ...rest, position: position || 'bottom', bottomOffset };
  timer = setTimeout(toastHide, time);
  draw();
}

export const toastError = (title?: string, text?: string, position?: ToastPosition | '', time?: number) =>
  show({
    type: 'error',
    title: title ?? i18n.t('general.errors.error.title'),
    text,
    position,
    time: time || DEFAULT_TIME,
  });

export const toastErrorUnknown = (position?: ToastPosition) =>
  toastError(i18n.t('general.errors.unknown.title'), i18n.t('general.errors.unknown.message'), position);

export const toastRequestFailed = () =>
  toastError(
    i18n.t('general.errors.networkRequestFailed.title'),
    i18n.t('general.errors.networkRequestFailed.message'),
  );

export const toastSuccess = (title?: string, text?: string, position?: ToastPosition | '') =>
  show({ type: 'success', title: title ?? i18n.t('general.success.title'), text, position, time: 2000 });

export const toastInfo = (title: string, text?: string, time?: number) => show({ type: 'info', title, text, time });

export const toastComingSoon = (text?: string) =>
  toastInfo(i18n.t('general.comingSoon'), text || i18n.t('general.comingSoonDesc'), 2000);

type Banner = {
  bottomOffset?: number;
  position?: ToastPosition;
  visibilityTime?: number;
  onPress?: () => void;
  onHide?: () => void;
};

export const toastBannerMysteryBox = ({
  bottomOffset = verticalScale(110),
  visibilityTime = 10_000,
  ...rest
}: Banner) => show({ type: 'mysteryBoxBanner', bottomOffset, time: visibilityTime, ...rest });

/** For what needs our own native modules, while the app runs inside the general-purpose development shell. */
export function toastNotAllowedInDevClient() {
  Console.error('This feature needs a development build: the development shell lacks its native module.');
  toastError('This action is not allowed in the development shell');
}
