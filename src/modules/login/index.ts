export { FormField } from './FormField';
export { fadeNextChange } from './fadeNextChange';
export { SocialButton } from './SocialButton';
export { useAvailableSocials } from './useAvailableSocials';
export { useNewPassword } from './useNewPassword';
export { useSignIn } from './useSignIn';
export { checkEmail, checkPassword, saveEmail, savePassword, saveWayIn } from './wayIn';
