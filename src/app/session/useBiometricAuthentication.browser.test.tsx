/*
 * Runs the hook with both questions to the phone answered in advance, and brings the page up by
 * calling Ionic's life cycle context directly.
 */
import { DefaultIonLifeCycleContext, IonLifeCycleContext } from '@ionic/react';
import { expect, it, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { BiometricAuthenticationService, BiometricType } from './biometricAuthenticationService';
import { useBiometricAuthentication } from './useBiometricAuthentication';

it('asks anew each time the page comes up, and keeps the last answer when the phone fails', async () => {
  // The hook logs the refusal on the second visit here.
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  const available = vi
    .spyOn(BiometricAuthenticationService, 'isBiometricAuthenticationAvailable')
    .mockResolvedValueOnce(true)
    .mockRejectedValueOnce({ code: -101, message: 'Unavailable' });
  const chosen = vi
    .spyOn(BiometricAuthenticationService, 'getChosenBiometricType')
    .mockResolvedValueOnce(BiometricType.NONE)
    .mockResolvedValueOnce(BiometricType.FACE);
  const page = new DefaultIonLifeCycleContext();
  const { result, act } = await renderHook(() => useBiometricAuthentication(), {
    wrapper: ({ children }) => (
      <IonLifeCycleContext.Provider value={page}>{children}</IonLifeCycleContext.Provider>
    ),
  });
  // Rendering alone asks nothing: these are the initial values until the page is about to enter.
  expect(result.current).toEqual({ biometricAuthAvailable: false, chosenBiometricType: undefined });

  await act(async () => page.ionViewWillEnter());
  expect(result.current).toEqual({ biometricAuthAvailable: true, chosenBiometricType: 'none' });

  // The first question now fails and leaves `true` standing, while the second still moves from
  // `none` to `face`: neither answer waits for the other.
  await act(async () => page.ionViewWillEnter());
  expect(result.current).toEqual({ biometricAuthAvailable: true, chosenBiometricType: 'face' });
  expect(available).toHaveBeenCalledTimes(2);
  expect(chosen).toHaveBeenCalledTimes(2);
});
