import Walk from '@assets/scenes/move-to-earn-welcome-1.svg';
import Goal from '@assets/scenes/move-to-earn-welcome-2.svg';
import AntiCheating from '@assets/scenes/move-to-earn-welcome-3.svg';
import Energy from '@assets/scenes/play-to-earn-welcome-1.svg';
import Obstacles from '@assets/scenes/play-to-earn-welcome-2.svg';
import Food from '@assets/scenes/play-to-earn-welcome-3.svg';
import SocialMedia from '@assets/scenes/socialize-to-earn-welcome-share-1.svg';
import Referral from '@assets/scenes/socialize-to-earn-welcome-share-2.svg';
import Sharing from '@assets/scenes/socialize-to-earn-welcome-share-3.svg';
import Find from '@assets/scenes/socialize-to-earn-welcome-verify-1.svg';
import Responsible from '@assets/scenes/socialize-to-earn-welcome-verify-2.svg';
import type { FC } from 'react';
import type { TextKey } from '@/i18n/i18n';

export type WelcomeSlide = {
  icon: FC;
  title: TextKey;
  text: TextKey;
  /** Follows the figure of the task's energy. */
  energyText: TextKey;
};

export const moveToEarn: WelcomeSlide[] = [
  {
    icon: Walk,
    title: 'moveToEarn.welcomeSlides.walkPet',
    text: 'moveToEarn.welcomeSlides.walkPetText',
    energyText: 'moveToEarn.welcomeSlides.energyTotal',
  },
  {
    icon: Goal,
    title: 'moveToEarn.welcomeSlides.complete',
    text: 'moveToEarn.welcomeSlides.completeText',
    energyText: 'moveToEarn.welcomeSlides.energyTotal',
  },
  {
    icon: AntiCheating,
    title: 'moveToEarn.welcomeSlides.antiCheating',
    text: 'moveToEarn.welcomeSlides.antiCheatingText',
    energyText: 'moveToEarn.welcomeSlides.energyTotal',
  },
];

/** For the day's first game. */
export const playToEarn: WelcomeSlide[] = [
  {
    icon: Energy,
    title: 'playToEarn.welcomeSlides.energy',
    text: 'playToEarn.welcomeSlides.energyText',
    energyText: 'playToEarn.welcomeSlides.energyTotal',
  },
  {
    icon: Obstacles,
    title: 'playToEarn.welcomeSlides.avoid',
    text: 'playToEarn.welcomeSlides.avoidText',
    energyText: 'playToEarn.welcomeSlides.energyTotal',
  },
  {
    icon: Food,
    title: 'playToEarn.welcomeSlides.food',
    text: 'playToEarn.welcomeSlides.foodText',
    energyText: 'playToEarn.welcomeSlides.energyTotal',
  },
];

/** For the games after it, which give no energy. */
export const playToEarnAgain = playToEarn.map((slide, index): WelcomeSlide => ({
  ...slide,
  text: index ? slide.text : 'playToEarn.welcomeSlides.energyAgainText',
  energyText: 'playToEarn.welcomeSlides.energyAgainTotal',
}));

export const socializeToEarn: WelcomeSlide[] = [
  {
    icon: SocialMedia,
    title: 'socializeToEarn.welcomeSlidesShare.socialMedia',
    text: 'socializeToEarn.welcomeSlidesShare.socialMediaText',
    energyText: 'socializeToEarn.welcomeSlidesShare.socialMediaEnergy',
  },
  {
    icon: Referral,
    title: 'socializeToEarn.welcomeSlidesShare.referral',
    text: 'socializeToEarn.welcomeSlidesShare.referralText',
    energyText: 'socializeToEarn.welcomeSlidesShare.sharingEnergy',
  },
  {
    icon: Sharing,
    title: 'socializeToEarn.welcomeSlidesShare.sharing',
    text: 'socializeToEarn.welcomeSlidesShare.sharingText',
    energyText: 'socializeToEarn.welcomeSlidesShare.sharingEnergy',
  },
];

export const verifyToEarn: WelcomeSlide[] = [
  {
    icon: Find,
    title: 'socializeToEarn.welcomeSlidesVerify.find',
    text: 'socializeToEarn.welcomeSlidesVerify.findText',
    energyText: 'socializeToEarn.welcomeSlidesVerify.findEnergy',
  },
  {
    icon: Responsible,
    title: 'socializeToEarn.welcomeSlidesVerify.beResponsible',
    text: 'socializeToEarn.welcomeSlidesVerify.beResponsibleText',
    energyText: 'socializeToEarn.welcomeSlidesVerify.beResponsibleEnergy',
  },
];
