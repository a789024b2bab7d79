/*
 * Opens the onboarding with the first navigation item as its destination, or the offers when there
 * are no items.
 */
import { useNavItems } from '@/housing/hooks/useNavItems';
import { OnboardingPage } from './OnboardingPage';

export const AppOnboardingPage = () => <OnboardingPage redirectPath={useNavItems()[0]?.path ?? '/offers'} />;
