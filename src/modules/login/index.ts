export { LoginStack } from './LoginStack';
export { RuRegistrationScreen } from './ru-registration/RuRegistrationScreen';
export { useAvailableSocials } from './useAvailableSocials';
export { useSignIn } from './useSignIn';
