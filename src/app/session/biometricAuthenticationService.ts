import i18next from 'i18next';
import { getConfig } from '@/app/config/config';
import { biometrics } from '@/app/platform/biometrics';
import { crashReports } from '@/app/platform/crashReports';
import { isNative } from '@/app/platform/shell';
import { SecureStorageService } from '@/app/storage/secureStorageService';
import { DeviceInfoService } from './deviceInfoService';

export enum BiometricType {
  NONE = 'none',
  FACE = 'face',
  FINGER = 'finger',
  BIOMETRIC = 'biometric',
}

/** Why the prompt failed. */
export enum BiometricAuthenticationErrorCode {
  UNKNOWN_ERROR = -100,
  FAILED = -102,
  CANCELLED = -108,
  LOCKED_OUT = -111,
  PERMANENT_LOCKED_OUT = -112,
}

/** Why the phone offers no biometrics. */
export enum BiometricAvailabilityErrorCode {
  UNAVAILABLE = -101,
  NOT_ENROLLED = -106,
}

/** Some phones report a cancel by the user as an unknown error with one of these messages. */
export const BiometricAllowedErrorMessages = [
  'Authenticatie geannuleerd.',
  'Authentication canceled.',
  'Authentifizierung abgebrochen.',
  'Authentification annulée.',
  '认证已取消。',
  'Todennus peruutettu.',
];

const STORAGE_KEY = 'biometricType';

const isBiometricType = (kind: string): kind is BiometricType =>
  Object.values<string>(BiometricType).includes(kind);

/** Unlocking with a finger or face. Failures of the phone's prompt are passed on as they come. */
export const BiometricAuthenticationService = {
  /** Also true in a browser: who offers biometrics on the phone only, asks for the phone too. */
  async isBiometricAuthenticationAvailable() {
    if (!(await DeviceInfoService.isSupportedDevice('bio'))) return false;
    const type = await BiometricAuthenticationService.getAvailableBiometricType();
    crashReports.log(`Biometric type: ${type}`).catch(console.error);
    return true;
  },

  async getAvailableBiometricType(): Promise<BiometricType> {
    if (!isNative()) return BiometricType.NONE;
    const kind = await biometrics.getKind();
    return isBiometricType(kind) ? kind : BiometricType.NONE;
  },

  async getChosenBiometricType(): Promise<BiometricType> {
    return (await SecureStorageService.tryGet<BiometricType>(STORAGE_KEY)) ?? BiometricType.NONE;
  },

  /** Gives whether the choice was stored. */
  setChosenBiometricType: (type: BiometricType): Promise<boolean> =>
    SecureStorageService.set(STORAGE_KEY, type).then(
      () => true,
      (error) => {
        console.error('Storing the biometric choice failed', error);
        return false;
      },
    ),

  /** Asks the user; fails without a record in a browser. */
  async authenticate(): Promise<void> {
    if (!isNative()) return Promise.reject();
    return biometrics.prompt({
      title: getConfig().appName,
      description: i18next.t('login.biometric.prompt'),
      cancelButtonTitle: i18next.t('general.cancel'),
    });
  },
};
