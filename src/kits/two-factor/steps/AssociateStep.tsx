import { useState } from 'react';
import {
  VoxAlert,
  VoxBadge,
  VoxButton,
  VoxCard,
  VoxFormLabel,
  VoxIcon,
  VoxSelectable,
  VoxSelectableGroup,
} from 'vox-design-system/react';
import { useKitDispatch } from '../../core/kitStore';
import { CancelButton } from '../CancelButton';
import { KitMarkup } from '../KitMarkup';
import { useGetAuthenticatorsQuery } from '../mfaApi';
import { associate, cancelStep } from '../mfaSlice';
import type { MfaMethod } from '../model';
import { Spinner } from '../Spinner';
import { useTwoFactorTranslation } from '../twoFactorTexts';

const methods: { method: MfaMethod; icon: string }[] = [
  { method: 'totp', icon: 'shield-keyhole' },
  { method: 'sms', icon: 'message-sms' },
  { method: 'email', icon: 'envelope' },
];

interface MethodSelectPanelProps {
  available: MfaMethod[];
  active?: MfaMethod;
}

const MethodSelectPanel = ({ available, active }: MethodSelectPanelProps) => {
  const { t } = useTwoFactorTranslation();
  const dispatch = useKitDispatch();
  const [chosen, setChosen] = useState<MfaMethod>();
  const selected = chosen ?? active;
  // An authenticator app can be set up anew.
  const isInUse = (method?: MfaMethod) => method === active && method !== 'totp';

  return (
    <div className="two-factor">
      {active && (
        <VoxAlert type="info">
          {t('selectMethod.warning')}
          <KitMarkup slot="body" html={t('selectMethod.changeNotice')} />
        </VoxAlert>
      )}
      <VoxCard>
        <VoxFormLabel>{t('selectMethod.label')}</VoxFormLabel>
        <VoxSelectableGroup exclusive required>
          <div className="two-factor__methods">
            {methods
              .filter(({ method }) => available.includes(method))
              .map(({ method, icon }) => (
                <VoxSelectable
                  key={method}
                  value={method}
                  selected={selected === method}
                  disabled={Boolean(active) && isInUse(method)}
                  onVoxClick={() => setChosen(method)}
                >
                  <div className="two-factor__method">
                    <VoxIcon library="fa-solid" name={icon} size={10} />
                    <strong>{t(`selectMethod.${method}.name`)}</strong>
                    <span>{t(`selectMethod.${method}.description`)}</span>
                    {method === 'totp' && (
                      <VoxBadge outlined={selected === method}>
                        {t('selectMethod.totp.safestOption')}
                      </VoxBadge>
                    )}
                  </div>
                </VoxSelectable>
              ))}
          </div>
        </VoxSelectableGroup>
      </VoxCard>
      <div className="two-factor__buttons">
        <VoxButton
          disabled={!selected || isInUse(selected)}
          onVoxClick={() => selected && dispatch(associate(selected))}
        >
          {t('selectMethod.submit')}
        </VoxButton>
        <CancelButton onCancel={() => dispatch(cancelStep())} />
      </div>
    </div>
  );
};

export const AssociateStep = () => {
  const { data, isLoading } = useGetAuthenticatorsQuery(undefined);
  if (isLoading) return <Spinner />;
  return (
    <MethodSelectPanel
      available={(data ?? []).map(({ authenticatorId }) => authenticatorId)}
      active={data?.find(({ active }) => active)?.authenticatorId}
    />
  );
};
