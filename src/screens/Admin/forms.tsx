import {
  ADMIN_BAN_USER,
  ASSIGN_USER_ROLE,
  CREATE_WHITE_LIST_ENTRIES,
  NFT_ROYAL_REVOKE_BAN,
} from '@/api/documents/admin';
import { useTexts } from '@/i18n/useTexts';
import { AdminForm } from './components/AdminForm';
import {
  useBanReasonComment,
  useBanReasonSelect,
  useRankQuantitySelect,
  useRankSelect,
  useRoleSelect,
  useUserIdInput,
  useWalletAddressInput,
} from './fields';

export function AdminAssignRoleScreen() {
  const { t } = useTexts();
  const wallet = useWalletAddressInput();
  const role = useRoleSelect();
  return (
    <AdminForm
      texts="adminAssignRole"
      question="adminAssignRole.attentionModal"
      done={t('profile.adminAssignRole.toastSuccess')}
      notFound={t('profile.adminAssignRole.toastError')}
      fields={[wallet, role]}
      order={ASSIGN_USER_ROLE}
      variables={{ assignRoleInput: { role: role.value, walletAddress: wallet.value } }}
    />
  );
}

export function AdminAssignWhiteListScreen() {
  const { t } = useTexts();
  const wallet = useWalletAddressInput();
  const rank = useRankSelect();
  const quantity = useRankQuantitySelect();
  return (
    <AdminForm
      texts="adminAssignWhiteList"
      question="adminAssignWhiteList.modal"
      done={t('profile.adminAssignWhiteList.toastSuccess')}
      notFound={t('profile.adminAssignWhiteList.toastError')}
      fields={[wallet, rank, quantity]}
      order={CREATE_WHITE_LIST_ENTRIES}
      variables={{
        assignInput: { quantity: Number(quantity.value), rankId: rank.value, walletAddress: wallet.value },
      }}
    />
  );
}

export function AdminBlockUserScreen() {
  const { t } = useTexts();
  const wallet = useWalletAddressInput();
  const reason = useBanReasonSelect();
  const comment = useBanReasonComment(reason.value);
  return (
    <AdminForm
      texts="adminBlockUser"
      question="adminBlockUser.modal"
      done={t('profile.adminBlockUser.toastSuccess')}
      notFound={t('profile.adminBlockUser.toastError')}
      buttonType="critical"
      fields={[wallet, reason, comment]}
      order={ADMIN_BAN_USER}
      variables={{
        userBanInput: { walletAddress: wallet.value, comment: comment.value || null, reason: reason.value },
      }}
      keepsFields
    />
  );
}

export function AdminNftRoyaleRevokeBanScreen() {
  const { t } = useTexts();
  const wallet = useWalletAddressInput();
  const userId = useUserIdInput();
  return (
    <AdminForm
      texts="adminNftRoyaleRevokeBan"
      question="adminNftRoyaleRevokeBan.attentionModal"
      done={t('profile.adminNftRoyaleRevokeBan.success')}
      fields={[wallet, userId]}
      order={NFT_ROYAL_REVOKE_BAN}
      variables={{ filter: { userId: userId.value, userWalletAddress: wallet.value } }}
    />
  );
}
