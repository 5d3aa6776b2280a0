export { EnableFaceIdScreen as PassCodeFaceId } from './EnableFaceIdScreen';
export { PassCodeConfirmScreen as PassCodeConfirm } from './PassCodeConfirmScreen';
export { PassCodeChangeScreen as PassCodeChange, PassCodeNewScreen as PassCodeNew } from './PassCodeNewScreen';
export { PassCodeSettingsScreen as PassCodeSettings } from './PassCodeSettingsScreen';
export { PassCodeSuccessScreen as PassCodeSuccess } from './PassCodeSuccessScreen';
export { PassCodeWelcomeScreen as PassCodeWelcome } from './PassCodeWelcomeScreen';
