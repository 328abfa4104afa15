export { OnboardingStackScreen } from './OnboardingStackScreen';
export { WhoAreYou } from './WhoAreYou';
