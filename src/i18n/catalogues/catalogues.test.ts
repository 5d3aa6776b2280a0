import type { Language } from '@/i18n/i18n';
import { en } from './en';
import { es } from './es';
import { id } from './id';
import { pl } from './pl';
import { ru } from './ru';
import { tr } from './tr';
import { uk } from './uk';

const leaves = (catalogue: object, path = ''): [key: string, text: string][] =>
  Object.entries(catalogue).flatMap(([name, value]) =>
    typeof value === 'string' ? [[path + name, value] as [string, string]] : leaves(value, `${path}${name}.`),
  );

const english = new Map(leaves(en));
const placeholders = (text: string) => [...new Set(text.match(/(?<=\{\{)\w+(?=\})/g))].sort().join();
const edges = (text: string) => `${/^\s/.test(text)},${/\s$/.test(text)}`;

/** Texts that a language joins in its own way, or shows alone. */
const ownEdges: Record<string, string[]> = {
  id: ['referrals.referrerModal.noCode', 'dazadVote.title2', 'HomeScreen.MemsModal.title1'],
  pl: [
    'dazadVote.title2',
    'HomeScreen.MemsModal.title1',
    'mysteryBoxes.modalMysteryBoxSaleInfo.timerText',
    'mysteryBoxes.modalMysteryBoxSaleInfo.timerAdditionalText',
  ],
  ru: [
    'dazadVote.title2',
    'HomeScreen.MemsModal.title1',
    'wallet.rewards.tooltipText',
    'wallet.gaming.SelectWithdrawTokenModal.text',
    'petLevelUp.readyToUpModal.titleLevelUp',
    'petLevelUp.readyToUpModal.titleEnd',
    'socializeToEarn.verifyUser.toastNoPetVerification.text',
    'staking.welcomeScreen.headerTitleEnd',
    'referrals.emptyList.title',
  ],
  tr: [
    'HomeScreen.MemsModal.title1',
    'howTo.availableRewards.stepOne.titleTwo',
    'dazadVote.banner.title1',
    'howToClaimOnButton.titleTwo',
  ],
  uk: [
    'dazadVote.title2',
    'HomeScreen.MemsModal.title1',
    'wallet.rewards.tooltipText',
    'staking.welcomeScreen.headerTitleEnd',
    'mintPetRank.roi',
    'mintPetRank.dailyReward',
    'playScreen.playCards.SHARE_title',
  ],
};
const unnamed: Record<string, string[]> = {
  tr: ['staking.coinsInputScreen.maxBoost'],
  uk: ['detailedPet.health.modalNFTisDead.text'],
};

test.each(Object.entries({ es, id, pl, ru, tr, uk } satisfies Record<Exclude<Language, 'en'>, object>))(
  'the texts in "%s" fit where the English ones stand',
  (code, catalogue) => {
    const texts = leaves(catalogue).filter(([key]) => english.has(key));
    const differing = (of: (text: string) => string) =>
      texts.filter(([key, text]) => of(text) !== of(english.get(key)!)).map(([key]) => key);

    expect(differing(placeholders)).toEqual(unnamed[code] ?? []);
    expect(differing(edges).sort()).toEqual((ownEdges[code] ?? []).sort());
    for (const group of ['withdrawScreen.errors.', 'trade.errors.']) {
      const errors = texts.filter(([key]) => key.startsWith(group)).map(([, text]) => text);
      expect(new Set(errors).size).toBe(errors.length);
    }
  },
);
