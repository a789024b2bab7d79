import { useIonViewWillEnter } from '@ionic/react';
import { useState } from 'react';
import { BiometricAuthenticationService, type BiometricType } from './biometricAuthenticationService';

/** What the phone offers and what the user chose, asked anew each time the page comes up. */
export const useBiometricAuthentication = () => {
  const [biometricAuthAvailable, setAvailable] = useState(false);
  const [chosenBiometricType, setChosenType] = useState<BiometricType>();

  useIonViewWillEnter(() => {
    BiometricAuthenticationService.isBiometricAuthenticationAvailable().then(setAvailable, (error) =>
      console.debug('No biometrics on this phone', error),
    );
    BiometricAuthenticationService.getChosenBiometricType().then(setChosenType);
  });

  return { biometricAuthAvailable, chosenBiometricType };
};
