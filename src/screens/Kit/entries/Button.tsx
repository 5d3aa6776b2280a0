/*
 * Shows buttons by type and then by size, followed by two special looks. The two lists drive both
 * loops: five types with five states each, then three sizes with every type and four more buttons,
 * many of them icon-only.
 */
import { Button, type ButtonSize, type ButtonType } from '@/components/controls/Button/Button';
import { useTexts } from '@/i18n/useTexts';
import { Sample } from '../Sample';

/**
 * Typed as an array, so the compiler rejects an unknown type but doesn't notice a missing one; add
 * new types by hand.
 */
const TYPES: ButtonType[] = ['fill', 'outline', 'critical', 'success', 'text'];
const SIZES: ButtonSize[] = ['lg', 'md', 'sm'];

export default function Buttons() {
  const { t } = useTexts();
  // The plus buttons have no title, so aria-label is what a screen reader can announce. Loading is
  // shown both with a title and with an icon alone, since the two differ in width.
  return (
    <>
      {TYPES.map(type => (
        <Sample key={type} name={type}>
          <Button type={type} title={t('general.BUTTONS.startPlaying')} />
          <Button type={type} title={t('collectionsScreen.feed')} iconName="feed" />
          <Button type={type} title={t('general.BUTTONS.startPlaying')} disabled iconName="lock" />
          <Button type={type} title={t('general.BUTTONS.startPlaying')} loading />
          <Button type={type} title={t('general.knowledgeBaseButton')} iconName="shopBag" iconDirection="right" />
        </Sample>
      ))}
      {SIZES.map(size => (
        <Sample key={size} name={size} row>
          {TYPES.map(type => (
            <Button key={type} type={type} size={size} title={t('general.BUTTONS.select')} />
          ))}
          <Button size={size} iconName="plus" aria-label={t('general.createPet')} />
          <Button size={size} iconName="plus" aria-label={t('general.createPet')} loading />
          <Button size={size} type="outline" iconName="close" />
          <Button size={size} title={t('general.BUTTONS.apply')} loading />
        </Sample>
      ))}
      <Sample name="social, one colour">
        <Button social type="outline" iconName="google" iconSize={20} title={t('login.google')} />
        <Button isOneColor type="outline" title={t('general.BUTTONS.maybeLater')} />
      </Sample>
    </>
  );
}
