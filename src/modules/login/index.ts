export { useAvailableSocials } from './useAvailableSocials';
export { useSignIn } from './useSignIn';
