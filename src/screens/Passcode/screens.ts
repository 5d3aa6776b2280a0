export {
  ComingSoon as PassCodeWelcome,
  ComingSoon as PassCodeNew,
  ComingSoon as PassCodeChange,
  ComingSoon as PassCodeConfirm,
  ComingSoon as PassCodeFaceId,
  ComingSoon as PassCodeSuccess,
  ComingSoon as PassCodeSettings,
} from '@/components/ComingSoon/ComingSoon';
