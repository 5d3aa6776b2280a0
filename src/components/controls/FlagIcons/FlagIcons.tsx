import Ab from '@assets/flags/ab.svg';
import Bg from '@assets/flags/bg.svg';
import Cn from '@assets/flags/cn.svg';
import En from '@assets/flags/en.svg';
import Es from '@assets/flags/es.svg';
import Fr from '@assets/flags/fr.svg';
import Id from '@assets/flags/id.svg';
import In from '@assets/flags/in.svg';
import Jp from '@assets/flags/jp.svg';
import Kr from '@assets/flags/kr.svg';
import Pl from '@assets/flags/pl.svg';
import Pp from '@assets/flags/pp.svg';
import Pt from '@assets/flags/pt.svg';
import Ru from '@assets/flags/ru.svg';
import Tr from '@assets/flags/tr.svg';
import Uk from '@assets/flags/uk.svg';
import Vt from '@assets/flags/vt.svg';
import type { FC } from 'react';
import { iconSize } from '@/components/controls/Icon/Icon';
import type { Language } from '@/i18n/i18n';

type Flag = FC<{ width: number; height: number }>;

/** By language, and by the slug of a community. */
const flags: Record<Language, Flag> & Partial<Record<string, Flag>> = {
  en: En,
  es: Es,
  id: Id,
  pl: Pl,
  ru: Ru,
  uk: Uk,
  tr: Tr,
  in: In,
  fr: Fr,
  pt: Pt,
  cn: Cn,
  kr: Kr,
  jp: Jp,
  ab: Ab,
  pp: Pp,
  vt: Vt,
  bg: Bg,
};

export function FlagIcons({ slug, size = iconSize.primary }: { slug?: string; size?: number }) {
  const Flag = flags[slug ?? ''];
  if (Flag) return <Flag width={size} height={size} />;
  Console.error('[FlagIcons] No flag for', slug);
  return null;
}
