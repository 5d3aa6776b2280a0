export { CreateSharePhotoScreen as SocializeToEarnCreateSharePhoto } from './CreateSharePhotoScreen';
export { CreateShareTemplateScreen as SocializeToEarnCreateShareTemplate } from './CreateShareTemplateScreen';
export { HowToSocializeToEarnScreen as HowToSocializeToEarn } from './HowToSocializeToEarnScreen';
export { HowToVerifyUserScreen as HowToVerifyUser } from './HowToVerifyUserScreen';
export { ShareYourPhotoScreen as SocializeToEarnShareYourPhoto } from './ShareYourPhotoScreen';
export { ShareYourPhotoSuccessScreen as SocializeToEarnShareYourPhotoSuccess } from './ShareYourPhotoSuccessScreen';
export {
  VerifyOutcomeScreen as SocializeToEarnVerifyUserAlreadyCompleted,
  VerifyOutcomeScreen as SocializeToEarnVerifyUserFailed,
  VerifyOutcomeScreen as SocializeToEarnVerifyUserNotFound,
} from './VerifyOutcomeScreen';
export { VerifyUserErrorScreen as SocializeToEarnVerifyUserError } from './VerifyUserErrorScreen';
export { VerifyUserMatchScreen as SocializeToEarnVerifyUserMatch } from './VerifyUserMatchScreen';
export { VerifyUserScreen as SocializeToEarnVerifyUser } from './VerifyUserScreen';
export { WelcomeShareScreen as SocializeToEarnWelcomeShare } from './WelcomeShareScreen';
export { WelcomeVerifyScreen as SocializeToEarnWelcomeVerify } from './WelcomeVerifyScreen';
