export { OnboardingModal } from './OnboardingModal';
