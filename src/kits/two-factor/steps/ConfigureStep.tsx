/*
 * Shows whether two-factor authentication is on and offers to switch it on or off, or to change
 * the method. ConfigureStep fetches the authenticators and turns them into the active method and
 * the actions to dispatch; TwoFactorStatusPanel draws the result and hands clicks back. Nothing is
 * changed on the account here: a click only starts a flow in the store.
 */
import { VoxButton, VoxCard, VoxIcon } from 'vox-design-system/react';
import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import { useKitDispatch } from '../../core/kitStore';
import { RetryPanel } from '../challenge/RetryPanel';
import { CentredSpinner } from '../components/CentredSpinner';
import { Markup } from '../components/Markup';
import { useAuthenticators } from '../mfaHooks';
import { associate, startAssociation, startDeletion } from '../mfaSection';
import { findActive, type MfaMethod } from '../model';
import { useTwoFactorTranslation } from '../texts/useTwoFactorTranslation';
import '../components/twoFactor.css';

interface PanelProps {
  /**
   * Absent when two-factor authentication is off.
   */
  active?: MfaMethod;
  canChange: boolean;
  onChange: () => void;
  onSwitch: () => void;
}

const TwoFactorStatusPanel = ({ active, canChange, onChange, onSwitch }: PanelProps) => {
  const { t } = useTwoFactorTranslation();
  return (
    <div className="two-factor">
      <VoxCard>
        <VoxIcon slot="icon" library="fa-solid" name={active ? 'lock' : 'lock-open'} size={12} />
        <span slot="header">{t(active ? 'configure.secured' : 'configure.unsecured')}</span>
        <Markup slot="body" html={t(active ? `configure.enabled.${active}` : 'configure.disabled')} />
      </VoxCard>
      <div className="two-factor__buttons two-factor__buttons--in-order">
        {canChange && (
          <VoxButton preset="neutral" variant="outlined" onVoxClick={onChange}>
            {t('configure.change')}
          </VoxButton>
        )}
        <VoxButton
          preset={active ? 'neutral' : 'primary'}
          variant={active ? 'outlined' : 'contained'}
          onVoxClick={onSwitch}
        >
          {t(active ? 'configure.disable' : 'configure.enable')}
        </VoxButton>
      </div>
    </div>
  );
};

/** Another device may have changed the method since. */
const afresh = { refetchOnMountOrArgChange: true };

export const ConfigureStep = () => {
  const { t } = useTwoFactorTranslation();
  const dispatch = useKitDispatch();
  const { data = [], isFetching, isUninitialized, isError, refetch } = useAuthenticators(undefined, afresh);
  useRegisterRefetch(refetch, isUninitialized);
  // Checked on isFetching, not on a first load alone, so a status from the cache isn't shown while
  // a fresh one is on its way. Standing before the error check, it also shows the spinner during a
  // retry.
  if (isFetching || isUninitialized) return <CentredSpinner />;
  if (isError) return <RetryPanel title={t('configure.failedToFetch')} onRetry={refetch} />;

  const active = findActive(data)?.authenticatorId;
  const [first, ...others] = data;
  // With one method there is nothing to choose, so the list is skipped: sms alone starts sms at
  // once, sms and totp open the list. No methods at all open the list too.
  const switchOn = () =>
    first && others.length === 0
      ? associate({ associatingAuthenticator: first.authenticatorId })
      : startAssociation();
  return (
    <TwoFactorStatusPanel
      active={active}
      canChange={Boolean(active) && others.length > 0}
      onChange={() => dispatch(startAssociation())}
      onSwitch={() => dispatch(active ? startDeletion() : switchOn())}
    />
  );
};
