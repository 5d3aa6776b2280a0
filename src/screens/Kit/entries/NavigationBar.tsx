import { useState } from 'react';
import { NavigationSwitcher } from '@/components/controls/NavigationSwitcher/NavigationSwitcher';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { NavigationBarModal } from '@/components/frame/NavigationBarModal/NavigationBarModal';
import { Avatar } from '@/components/players/Avatar/Avatar';
import { UserRoleIcon } from '@/components/players/UserRole/UserRole';
import { themePalettes } from '@/theme/palettes';
import { Sample } from '../Sample';

const LONG = 'Как работают загадочные коробки и что в них можно найти';

export default function NavigationBars() {
  const [current, setCurrent] = useState('orders');
  return (
    <>
      <Sample name="titles">
        <NavigationBar backIcon title="Pet Details" />
        <NavigationBar backIcon="close" title={LONG} settingsIcon="question" filled={false} showDivider />
        <NavigationBar backIcon title={LONG} needTail={false} settingsIcon />
        <NavigationBar backIcon>
          <TypoText>Own content</TypoText>
        </NavigationBar>
      </Sample>
      <Sample name="main bar, tasks">
        <NavigationBar account wallet isOneColor fillColor={themePalettes.light.navigationBar.accent} />
        <NavigationBar backIcon navigationWidget="TASKS" currentNavigation="ACTIVE" />
      </Sample>
      <Sample name="over other screens">
        <NavigationBarModal title="Select Network" iconName="close" />
        <NavigationBarModal title={LONG} />
      </Sample>
      <Sample name="switcher">
        <NavigationSwitcher
          isWide
          items={[
            { id: 'orders', title: 'Vacant Rooms' },
            { id: 'history', title: 'История всех моих игр' },
          ]}
          current={current}
          onSelect={setCurrent}
        />
      </Sample>
      <Sample name="avatars" row>
        {['5', '4', '3', '2', '7'].map(id => (
          <Avatar key={id} userId={id} size={48} />
        ))}
        <Avatar type="white" userId="4" size={48} />
        <UserRoleIcon role="ADMIN" />
      </Sample>
    </>
  );
}
