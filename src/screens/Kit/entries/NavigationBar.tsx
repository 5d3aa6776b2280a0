import { useState } from 'react';
import { View } from 'react-native';
import { NavigationSwitcher } from '@/components/controls/NavigationSwitcher/NavigationSwitcher';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { NavigationBarModal } from '@/components/frame/NavigationBarModal/NavigationBarModal';
import { Avatar } from '@/components/players/Avatar/Avatar';
import { UserRoleIcon } from '@/components/players/UserRole/UserRole';
import { useTexts } from '@/i18n/useTexts';
import { themePalettes } from '@/theme/palettes';
import { Sample } from '../Sample';

export default function NavigationBars() {
  const { t } = useTexts();
  const long = t('mysteryBoxes.purchaseWelcome.stepOne.title');
  const [current, setCurrent] = useState('orders');
  return (
    <>
      <View style={{ marginHorizontal: -20 }}>
        <NavigationBar backIcon title={t('walletSettings.title')} settingsIcon="question" filled={false} showDivider />
        <NavigationBar backIcon title={long} needTail={false} settingsIcon />
        <NavigationBar backIcon>
          <TypoText>{t('general.KEYS.details')}</TypoText>
        </NavigationBar>
        <NavigationBar account wallet isOneColor fillColor={themePalettes.light.navigationBar.accent} />
        <NavigationBar backIcon navigationWidget="TASKS" currentNavigation="ACTIVE" />
        <NavigationBarModal title={t('passcode.passcode')} iconName="close" />
        <NavigationBarModal title={long} />
      </View>
      <Sample name="long title" isCut>
        <NavigationBar backIcon="close" title={long} />
      </Sample>
      <Sample name="switcher">
        <NavigationSwitcher
          isWide
          items={[
            { id: 'orders', title: t('navigationBar.collections.collection') },
            { id: 'history', title: t('navigationBar.collections.mystery') },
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
