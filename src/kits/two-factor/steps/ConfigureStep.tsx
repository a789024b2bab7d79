import { VoxAlert, VoxButton, VoxCard, VoxIcon } from 'vox-design-system/react';
import { useKitDispatch } from '../../core/kitStore';
import { KitMarkup } from '../KitMarkup';
import { useGetAuthenticatorsQuery } from '../mfaApi';
import { associate, startAssociation, startDeletion } from '../mfaSlice';
import type { Authenticator } from '../model';
import { Spinner } from '../Spinner';
import { useTwoFactorTranslation } from '../twoFactorTexts';

const TwoFactorStatusPanel = ({ authenticators }: { authenticators: Authenticator[] }) => {
  const { t } = useTwoFactorTranslation();
  const dispatch = useKitDispatch();
  const active = authenticators.find((authenticator) => authenticator.active);

  const switchOnOrOff = () => {
    const [only, ...others] = authenticators;
    if (active) dispatch(startDeletion());
    else if (only && others.length === 0) dispatch(associate(only.authenticatorId));
    else dispatch(startAssociation());
  };

  return (
    <div className="two-factor">
      <VoxCard>
        <VoxIcon slot="icon" library="fa-solid" name={active ? 'lock' : 'lock-open'} size={12} />
        <span slot="header">{t(active ? 'configure.secured' : 'configure.unsecured')}</span>
        <KitMarkup html={t(active ? `configure.enabled.${active.authenticatorId}` : 'configure.disabled')} />
      </VoxCard>
      <div className="two-factor__buttons">
        {active && authenticators.length > 1 && (
          <VoxButton preset="neutral" variant="outlined" onVoxClick={() => dispatch(startAssociation())}>
            {t('configure.change')}
          </VoxButton>
        )}
        <VoxButton
          preset={active ? 'neutral' : 'primary'}
          variant={active ? 'outlined' : 'contained'}
          onVoxClick={switchOnOrOff}
        >
          {t(active ? 'configure.disable' : 'configure.enable')}
        </VoxButton>
      </div>
    </div>
  );
};

export const ConfigureStep = () => {
  const { t } = useTwoFactorTranslation();
  const { data, isFetching, isError } = useGetAuthenticatorsQuery(undefined);
  if (isFetching) return <Spinner />;
  if (isError || !data) return <VoxAlert type="error">{t('configure.failedToFetch')}</VoxAlert>;
  return <TwoFactorStatusPanel authenticators={data} />;
};
