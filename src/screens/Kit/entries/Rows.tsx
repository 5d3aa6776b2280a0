import Bell from '@assets/icons/menu-notifications.svg';
import { Fragment, useState } from 'react';
import { Button } from '@/components/controls/Button/Button';
import { EnergyBlock } from '@/components/controls/EnergyBlock/EnergyBlock';
import { HeaderText } from '@/components/controls/HeaderText/HeaderText';
import { Icon } from '@/components/controls/Icon/Icon';
import { LabelledRow } from '@/components/controls/LabelledRow/LabelledRow';
import { MENU_ICON_SIZE, MenuItem, RightComponent } from '@/components/controls/MenuItem/MenuItem';
import { NavigationSwitcher } from '@/components/controls/NavigationSwitcher/NavigationSwitcher';
import { StatisticsCard } from '@/components/controls/StatisticsCard/StatisticsCard';
import { TaskHistoryIcon } from '@/components/controls/TaskHistoryIcon/TaskHistoryIcon';
import { useConfirmationModal } from '@/components/dialogs/ConfirmationModal/useConfirmationModal';
import { ListFilter } from '@/components/lists/ListFilter/ListFilter';
import { LinkItem } from '@/components/players/LinkItem/LinkItem';
import { COMMUNITIES, getChat } from '@/components/players/LinkItem/links';
import { OtherUserAvatar } from '@/components/players/OtherUserAvatar/OtherUserAvatar';
import { SOCIALS } from '@/components/players/SocialIcons/socials';
import { SocialMediaSelectItem } from '@/components/players/SocialMediaSelectItem/SocialMediaSelectItem';
import { SocialNetworkCard } from '@/components/players/SocialNetworkCard/SocialNetworkCard';
import { useTexts } from '@/i18n/useTexts';
import { toastSuccess } from '@/providers/errors/toasts';
import { Sample } from '../Sample';

export default function Rows() {
  const { t } = useTexts();
  const description = t('walletSettings.passcode.description');
  const sorts = (['Claim', 'GameIterationReward'] as const).map(key => ({
    key: key as string,
    label: t(`wallet.rewards.filter.${key}`),
  }));
  const [sort, setSort] = useState('Claim');
  const [theme, setTheme] = useState<'lightTheme' | 'darkTheme'>('lightTheme');
  const confirmation = useConfirmationModal();
  const bell = <Bell width={MENU_ICON_SIZE} height={MENU_ICON_SIZE} />;
  return (
    <>
      <Sample name="menu">
        <MenuItem
          leftIcon={bell}
          title={t('walletSettings.passcode.title')}
          description={description}
          rightComponent={<RightComponent type="arrowRight" />}
        />
        <MenuItem leftIcon={bell} title={t('login.termsOfUse')} rightComponent={<RightComponent type="explore" />} />
        <MenuItem leftIcon={bell} title={t('general.comingSoon')} description={t('general.comingSoonDesc')} disabled />
        <MenuItem
          leftIcon={bell}
          title={t('profile.menuItems.theme.title')}
          description={t('profile.menuItems.theme.description')}
          rightComponent={
            <NavigationSwitcher
              isChoice
              items={(['lightTheme', 'darkTheme'] as const).map(id => ({ id, title: t(`profile.${id}`) }))}
              current={theme}
              onSelect={setTheme}
            />
          }
        />
      </Sample>
      <Sample name="figures">
        <StatisticsCard
          title={t('general.KEYS.leaderboardPlace')}
          amount={1520}
          icon={<Icon name="level" size={32} />}
        />
        <LabelledRow title={t('general.KEYS.leaderboardPlace')} value="3" icon={<Icon name="level" size={24} />} />
      </Sample>
      <Sample name="channels and chats">
        {COMMUNITIES.map(item => (
          <LinkItem key={item.id} type="communities" item={item} />
        ))}
        <LinkItem type="telegram" item={getChat('main')} />
        <LinkItem type="telegram" item={getChat('pp')} />
      </Sample>
      <Sample name="filter" row isCut>
        <ListFilter data={sorts} selectedItem={sort} onSelect={setSort} titleText={t('wallet.rewards.filter.title')} />
      </Sample>
      <Sample name="confirmation" row>
        <Button
          size="md"
          title={t('withdrawScreen.confirmButtonLabel')}
          onPress={() => confirmation.setIsVisibleModalConfirm(true)}
        />
        {confirmation.renderItem(() => toastSuccess(undefined, t('general.success.title')))}
      </Sample>
      <Sample name="energy, header">
        <HeaderText
          title={t('moveToEarn.summary.energy')}
          text={description}
          energy={10}
          textInfo={t('general.howItWorks')}
        />
        <Sample name="" row>
          <EnergyBlock energy="5 / 20" />
          <EnergyBlock energy={5} iconRight size={16} />
        </Sample>
      </Sample>
      <Sample name="players and accounts" row>
        <OtherUserAvatar size={40} userId="0x012" />
        <OtherUserAvatar size={40} userId="7" />
        {Object.values(SOCIALS).map(({ id, icon }) => (
          <Fragment key={id}>{icon}</Fragment>
        ))}
      </Sample>
      <Sample name="daily tasks" row>
        {['SocialTask', 'VerificationTask', 'PlayTask', 'MoveTask'].map(task => (
          <TaskHistoryIcon key={task} slug={task} size={40} />
        ))}
        <TaskHistoryIcon slug="MoveTask" size={20} />
      </Sample>
      <SocialNetworkCard withLink socialTask={{ platform: 'INSTAGRAM', platformUsername: 'happy.pets' }} />
      <SocialMediaSelectItem id="instagram" text="happy.pets" isSelected onPress={() => {}} />
      <SocialMediaSelectItem id="tiktok" withLink onPress={() => {}} />
    </>
  );
}
