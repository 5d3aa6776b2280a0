import Apple from '@assets/icons/apple.svg';
import ArrowDown from '@assets/icons/arrowDown.svg';
import ArrowDropDown from '@assets/icons/arrowDropDown.svg';
import ArrowDropDownSelect from '@assets/icons/arrowDropDownSelect.svg';
import ArrowDropUp from '@assets/icons/arrowDropUp.svg';
import ArrowLeft from '@assets/icons/arrowLeft.svg';
import ArrowRight from '@assets/icons/arrowRight.svg';
import ArrowRightSecondary from '@assets/icons/arrowRightSecondary.svg';
import ArrowUp from '@assets/icons/arrowUp.svg';
import ArrowUpgrade from '@assets/icons/ArrowUpgrade.svg';
import Bin from '@assets/icons/bin.svg';
import BiswapDark from '@assets/icons/biswapDark.svg';
import BiswapLight from '@assets/icons/biswapLight.svg';
import Camera from '@assets/icons/camera.svg';
import CancelRound from '@assets/icons/cancelRound.svg';
import Chart from '@assets/icons/chart.svg';
import Check from '@assets/icons/check.svg';
import Claim from '@assets/icons/claim.svg';
import Close from '@assets/icons/close.svg';
import Cooldown from '@assets/icons/cooldown.svg';
import Copy from '@assets/icons/copy.svg';
import DeleteSearch from '@assets/icons/deleteSearch.svg';
import Deposit from '@assets/icons/deposit.svg';
import Dislike from '@assets/icons/dislike.svg';
import DislikeFill from '@assets/icons/dislikeFill.svg';
import Dna from '@assets/icons/dna.svg';
import Dollar from '@assets/icons/dollar.svg';
import DownArrow from '@assets/icons/downArrow.svg';
import Download from '@assets/icons/download.svg';
import Energy from '@assets/icons/energy.svg';
import Error from '@assets/icons/error.svg';
import Explore from '@assets/icons/explore.svg';
import Facebook from '@assets/icons/facebook.svg';
import Feed from '@assets/icons/feed.svg';
import Filter from '@assets/icons/filter.svg';
import Fruit from '@assets/icons/fruit.svg';
import FullSize from '@assets/icons/fullSize.svg';
import Google from '@assets/icons/google.svg';
import Health from '@assets/icons/health.svg';
import Heart from '@assets/icons/heart.svg';
import Instagram from '@assets/icons/instagram.svg';
import Invite from '@assets/icons/invite.svg';
import IsAgeDead from '@assets/icons/isAgeDead.svg';
import IsDead from '@assets/icons/isDead.svg';
import Key from '@assets/icons/key.svg';
import Level from '@assets/icons/level.svg';
import Like from '@assets/icons/like.svg';
import LikeFill from '@assets/icons/likeFill.svg';
import Lock from '@assets/icons/lock.svg';
import LockFill from '@assets/icons/lockFill.svg';
import Minus from '@assets/icons/minus.svg';
import MuteAudio from '@assets/icons/muteAudio.svg';
import Pause from '@assets/icons/pause.svg';
import Pencil from '@assets/icons/pencil.svg';
import Play from '@assets/icons/play.svg';
import Plus from '@assets/icons/plus.svg';
import Question from '@assets/icons/question.svg';
import Random from '@assets/icons/random.svg';
import Refresh from '@assets/icons/refresh.svg';
import Restore from '@assets/icons/restore.svg';
import Reveal from '@assets/icons/reveal.svg';
import Revealed from '@assets/icons/revealed.svg';
import Scan from '@assets/icons/scan.svg';
import Search from '@assets/icons/search.svg';
import Settings from '@assets/icons/settings.svg';
import Share from '@assets/icons/share.svg';
import ShopBag from '@assets/icons/shopBag.svg';
import Stake from '@assets/icons/stake.svg';
import Stop from '@assets/icons/stop.svg';
import Success from '@assets/icons/success.svg';
import Task from '@assets/icons/task.svg';
import TikTok from '@assets/icons/tikTok.svg';
import Trade from '@assets/icons/trade.svg';
import Twitter from '@assets/icons/twitter.svg';
import UnmuteAudio from '@assets/icons/unmuteAudio.svg';
import Withdraw from '@assets/icons/withdraw.svg';
import type { FC } from 'react';

export const ICON_NAMES = {
  SETTINGS: 'settings',
  NFTS: 'nfts',
  GOOGLE: 'google',
  FACEBOOK: 'facebook',
  INSTAGRAM: 'instagram',
  TIKTOK: 'tikTok',
  APPLE: 'apple',
  CLOSE: 'close',
  ARROW_LEFT: 'arrowLeft',
  ARROW_RIGHT: 'arrowRight',
  ARROW_RIGHT_SECONDARY: 'arrowRightSecondary',
  ARROW_DROP_UP: 'arrowDropUp',
  ARROW_DROP_DOWN: 'arrowDropDown',
  ARROW_DROP_DOWN_SELECT: 'arrowDropDownSelect',
  ARROW_UP: 'arrowUp',
  ARROW_DOWN: 'arrowDown',
  DOWN_ARROW: 'downArrow',
  CAMERA: 'camera',
  PLUS: 'plus',
  MINUS: 'minus',
  BIN: 'bin',
  TWITTER: 'twitter',
  PENCIL: 'pencil',
  DOWNLOAD: 'download',
  FULL_SIZE: 'fullSize',
  DEPOSIT: 'deposit',
  WITHDRAW: 'withdraw',
  TRADE: 'trade',
  SCAN: 'scan',
  LOCK: 'lock',
  SEARCH: 'search',
  ENERGY: 'energy',
  BISWAP: 'biswap',
  PLAY: 'play',
  PAUSE: 'pause',
  STOP: 'stop',
  CANCEL_ROUND: 'cancelRound',
  HEART: 'heart',
  ARROW_UPGRADE: 'ArrowUpgrade',
  LEVEL: 'level',
  EXPLORE: 'explore',
  COOLDOWN: 'cooldown',
  QUESTION: 'question',
  SHARE: 'share',
  HEALTH: 'health',
  DOLLAR: 'dollar',
  TASK: 'task',
  REVEAL: 'reveal',
  REVEALED: 'revealed',
  MUTE_AUDIO: 'muteAudio',
  UNMUTE_AUDIO: 'unmuteAudio',
  FRUIT: 'fruit',
  KEY: 'key',
  RESTORE: 'restore',
  LIKE: 'like',
  LIKE_FILL: 'likeFill',
  DISLIKE: 'dislike',
  DISLIKE_FILL: 'dislikeFill',
  LOCK_FILL: 'lockFill',
  RANDOM: 'random',
  COPY: 'copy',
  CHECK: 'check',
  CLAIM: 'claim',
  STAKE: 'stake',
  SUCCESS: 'success',
  REFRESH: 'refresh',
  SHOP_BAG: 'shopBag',
  INVITE: 'invite',
  CHART: 'chart',
  FEED: 'feed',
  ERROR: 'error',
  IS_DEAD: 'isDead',
  IS_AGE_DEAD: 'isAgeDead',
  DNA: 'dna',
  DELETE_SEARCH: 'deleteSearch',
  FILTER: 'filter',
} as const;

export type IconName = (typeof ICON_NAMES)[keyof typeof ICON_NAMES];

type Drawing = FC<{ width?: number; height?: number; color?: string }>;

export const drawings: Partial<Record<IconName, Drawing>> = {
  settings: Settings,
  google: Google,
  facebook: Facebook,
  instagram: Instagram,
  tikTok: TikTok,
  apple: Apple,
  close: Close,
  arrowLeft: ArrowLeft,
  arrowRight: ArrowRight,
  arrowRightSecondary: ArrowRightSecondary,
  arrowDropUp: ArrowDropUp,
  arrowDropDown: ArrowDropDown,
  arrowDropDownSelect: ArrowDropDownSelect,
  arrowUp: ArrowUp,
  arrowDown: ArrowDown,
  downArrow: DownArrow,
  camera: Camera,
  plus: Plus,
  minus: Minus,
  bin: Bin,
  twitter: Twitter,
  pencil: Pencil,
  download: Download,
  fullSize: FullSize,
  deposit: Deposit,
  withdraw: Withdraw,
  trade: Trade,
  scan: Scan,
  lock: Lock,
  search: Search,
  energy: Energy,
  play: Play,
  pause: Pause,
  stop: Stop,
  cancelRound: CancelRound,
  heart: Heart,
  ArrowUpgrade: ArrowUpgrade,
  level: Level,
  explore: Explore,
  cooldown: Cooldown,
  question: Question,
  share: Share,
  health: Health,
  dollar: Dollar,
  task: Task,
  reveal: Reveal,
  revealed: Revealed,
  muteAudio: MuteAudio,
  unmuteAudio: UnmuteAudio,
  fruit: Fruit,
  key: Key,
  restore: Restore,
  like: Like,
  likeFill: LikeFill,
  dislike: Dislike,
  dislikeFill: DislikeFill,
  lockFill: LockFill,
  random: Random,
  copy: Copy,
  check: Check,
  claim: Claim,
  stake: Stake,
  success: Success,
  refresh: Refresh,
  shopBag: ShopBag,
  invite: Invite,
  chart: Chart,
  feed: Feed,
  error: Error,
  isDead: IsDead,
  isAgeDead: IsAgeDead,
  dna: Dna,
  deleteSearch: DeleteSearch,
  filter: Filter,
};

export const biswap = { light: BiswapLight, dark: BiswapDark };
