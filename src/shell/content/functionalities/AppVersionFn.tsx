/*
 * Shows the app's name and version in one translated sentence. The name comes from the
 * configuration, the version from the caller.
 */
import { Trans } from 'react-i18next';
import { getConfig } from '@/app/config/config';

export const AppVersionFn = ({ version }: { version: string }) => (
  <p className="vox-caption vox-color-grey-600" style={{ margin: '8px 0 0' }}>
    <Trans
      i18nKey="general.versionText"
      values={{ appName: getConfig().appName, versionNumber: version }}
      // The app's name is not for page translation.
      components={[<span key="name" className="skiptranslate" />]}
    />
  </p>
);
