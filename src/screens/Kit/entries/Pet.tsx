import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { useState } from 'react';
import type { Pet, Rank } from '@/api/types';
import { DetailsBlock } from '@/components/controls/DetailsBlock/DetailsBlock';
import { AgeIcon } from '@/components/pets/AgeIcon/AgeIcon';
import { AgeIndicator } from '@/components/pets/AgeIndicator/AgeIndicator';
import { HealthIndicator } from '@/components/pets/HealthIndicator/HealthIndicator';
import { LevelIndicator } from '@/components/pets/LevelIndicator/LevelIndicator';
import { careFlags } from '@/components/pets/PetCare/care';
import { PetCollectionListItem } from '@/components/pets/PetCollectionListItem/PetCollectionListItem';
import { useTexts } from '@/i18n/useTexts';
import { Sample } from '../Sample';

const svg =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><rect width="8" height="8" fill="#dcecf7"/><circle cx="4" cy="4" r="2.5" fill="#ddaf86"/></svg>';
const pet = {
  id: '1',
  name: 'Miso',
  image: { thumbnailUrl: `data:image/svg+xml,${encodeURIComponent(svg)}` },
  rank: 'rare',
  level: 4,
  levelProgressPercentage: 60,
  experience: 240,
  currentLevelMaxExperience: 400,
  health: 35,
  ageDays: 12,
  maxAgeDays: 365,
  healUpAvailable: true,
} as Pet;
const longName = { ...pet, name: 'Maximilian Aristarch', health: 100 };

/** Nobody answers here: the sheets show themselves, but not what they would fetch. */
const client = new ApolloClient({ link: ApolloLink.empty(), cache: new InMemoryCache() });

export default function Pets() {
  const { t } = useTexts();
  const [isSelected, setIsSelected] = useState(true);
  return (
    <ApolloProvider client={client}>
      <Sample name="health">
        {[0, 30, 31, 99, 110].map(health => (
          <HealthIndicator key={health} healthPercentage={health} />
        ))}
        <HealthIndicator badge healthPercentage={35} />
        <HealthIndicator badge showMaxHealth={false} healthPercentage={35} />
      </Sample>
      <Sample name="level, age">
        <LevelIndicator level={3} fillAmount={150} />
        <LevelIndicator fullView level={3} fillAmount={0} experience={0} maxExperience={120} />
        <LevelIndicator fullView level={3} fillAmount={40} experience={48} maxExperience={120} />
        <LevelIndicator fullView level={3} fillAmount={100} experience={120} maxExperience={120} iconSize={24} />
        <AgeIndicator ageDays={12} maxAgeDays={365} />
      </Sample>
      <Sample name="ages" row>
        {['Baby', 'Young', 'Adult', 'Old'].map(age => (
          <AgeIcon key={age} slug={age} />
        ))}
      </Sample>
      <Sample name="details">
        <DetailsBlock
          title={t('detailedPet.health.title')}
          description={t('detailedPet.headerSubtitle')}
          onInfoIconPress={() => {}}
          icon={<AgeIcon slug="Young" />}
        />
        <DetailsBlock
          title={t('detailedPet.levelXP.title')}
          description={t('detailedPet.levelXP.textUpgrade', { level: 4 })}
          highlighted
          onInfoIconPress={() => {}}
        />
        <DetailsBlock
          title={t('detailedPet.health.titleDead')}
          description={t('detailedPet.health.textDead')}
          isDead
          icon={<AgeIcon slug="Old" size={40} />}
        />
      </Sample>
      <Sample name="rows">
        <PetCollectionListItem pet={pet} showAge showDivider {...careFlags(pet)} />
        <PetCollectionListItem pet={pet} lvlUp />
        <PetCollectionListItem pet={pet} nextRank={{ slug: 'epic' } as Rank} />
        <PetCollectionListItem pet={pet} health={80} disabled />
      </Sample>
      <Sample name="long names" isCut>
        <PetCollectionListItem pet={longName} fullViewLvl showDivider canLvlUp />
        <PetCollectionListItem
          pet={longName}
          border
          withSelection
          isSelected={isSelected}
          onPressPet={() => setIsSelected(!isSelected)}
        />
      </Sample>
      <Sample name="cards">
        <PetCollectionListItem pet={pet} border isDead shouldCallRevive />
        <PetCollectionListItem pet={pet} border withSelection isOnCooldown isAgeDead />
        <PetCollectionListItem pet={pet} border playablePetConfirmation />
      </Sample>
    </ApolloProvider>
  );
}
