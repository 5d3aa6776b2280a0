export {
  ComingSoon as SocializeToEarnWelcomeVerify,
  ComingSoon as SocializeToEarnShareYourPhoto,
  ComingSoon as SocializeToEarnCreateSharePhoto,
  ComingSoon as SocializeToEarnShareYourPhotoSuccess,
  ComingSoon as SocializeToEarnVerifyUser,
  ComingSoon as SocializeToEarnVerifyUserError,
  ComingSoon as SocializeToEarnVerifyUserMatch,
  ComingSoon as SocializeToEarnVerifyUserNotFound,
  ComingSoon as SocializeToEarnVerifyUserFailed,
  ComingSoon as SocializeToEarnVerifyUserAlreadyCompleted,
  ComingSoon as HowToVerifyUser,
  ComingSoon as HowToSocializeToEarn,
  ComingSoon as SocializeToEarnCreateShareTemplate,
} from '@/components/frame/ComingSoon/ComingSoon';
export { WelcomeShareScreen as SocializeToEarnWelcomeShare } from './WelcomeShareScreen';
