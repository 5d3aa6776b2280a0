/*
 * Explains in four steps and an alert how to get a name for the wallet, then offers the ways
 * onward in the foot of the page. With a service address in the settings, the foot opens that
 * address and adds a reload button; without one, reloading is the main button. The articles at the
 * end depend on a separate setting, the blog's address.
 */
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { useTexts } from '@/i18n/useTexts';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';
import { reloadApp, settings } from '@/utils/env';
import { Guide, GuideBlock, GuideLinks, GuideStep } from './components/Guide';

/** Articles in English, whatever the player's language is. */
const ARTICLES = [
  {
    id: 'first',
    text: 'Join the Movement: Introducing SPACE ID DAO & $ID Token Buyback',
    path: '/join-the-movement-introducing-space-id-dao-id-token-buyback-6833d379c767',
  },
  {
    id: 'second',
    text: 'From Beta to Better: the Full Release of SPACE ID 2.0 & Voyage Season 2 — Striking',
    path: '/from-beta-to-better-the-full-release-of-space-id-2-0-voyage-season-2-striking-5f3cf7b75435',
  },
  {
    id: 'third',
    text: 'Introducing SPACE ID Token (ID), Landing on Binance Launchpad',
    path: '/introducing-space-id-token-id-landing-on-binance-launchpad-10abe10779a2',
  },
];

/** How a wallet gets a readable name. */
export function HowToPurchaseSpadeIdScreen() {
  const { t } = useTexts();
  const { spaceIdUrl, spaceIdBlogUrl } = settings;
  // Both versions of the foot spread these same props, so the reload button keeps one title and
  // one action wherever it lands.
  const reload = { title: t('general.BUTTONS.reloadApp'), onPress: reloadApp };
  // The blog's address and an article's path are joined as they are, and each path begins with a
  // slash, so the setting has to end without one. The heading above the articles borrows a BNB
  // guide text: changing that text changes both screens.
  return (
    <Guide
      title={t('SpaceId.how.screenTitle')}
      foot={
        spaceIdUrl ? (
          <ButtonsBottom safe title={t('SpaceId.how.button1')} onPress={() => openUrlOrShowError(spaceIdUrl)}>
            <Button type="outline" debouncedPress {...reload} />
          </ButtonsBottom>
        ) : (
          <ButtonsBottom safe buttonType="outline" {...reload} />
        )
      }
    >
      <BlockHeader title={t('SpaceId.how.title')} text={t('SpaceId.how.text')} />
      <GuideBlock>
        {(['first', 'second', 'third', 'fourth'] as const).map(step => (
          <GuideStep key={step}>{t(`SpaceId.how.guideBlock.${step}`)}</GuideStep>
        ))}
        <AlertCard text={t('SpaceId.how.guideBlock.alert')} />
      </GuideBlock>
      {spaceIdBlogUrl && (
        <GuideBlock title={t('howTo.purchaseBNB.resourceBlock.title')}>
          <GuideLinks links={ARTICLES.map(({ path, ...article }) => ({ ...article, uri: spaceIdBlogUrl + path }))} />
        </GuideBlock>
      )}
    </Guide>
  );
}
