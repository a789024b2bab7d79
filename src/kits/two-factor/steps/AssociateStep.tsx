/*
 * Lets the user pick the method to set up. AssociateStep reads the account's authenticators, works
 * out which one is active and keeps the user's pick in its own state; MethodSelectPanel draws the
 * choices and reports a click through onSelect. The store learns of the pick on submit, when
 * associate is dispatched, so cancelling drops it.
 */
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
import { CentredSpinner } from '../components/CentredSpinner';
import { Markup } from '../components/Markup';
import { useAuthenticators } from '../mfaHooks';
import { associate, cancelStep } from '../mfaSection';
import { findActive, type MfaMethod } from '../model';
import { useTwoFactorTranslation } from '../texts/useTwoFactorTranslation';
import '../components/twoFactor.css';

const icons: Record<MfaMethod, string> = { totp: 'shield-keyhole', sms: 'message-sms', email: 'envelope' };
/**
 * The panel filters this list, not the account's, so the choices keep this order however the
 * account lists them: email and totp come out as totp, email.
 */
const order: MfaMethod[] = ['totp', 'sms', 'email'];

/** A new authenticator app may take the place of the old one; a number or address stays what it is. */
const isTaken = (method: MfaMethod | undefined, active: MfaMethod | undefined) =>
  method === active && method !== 'totp';

interface PanelProps {
  methods: MfaMethod[];
  active?: MfaMethod;
  selected?: MfaMethod;
  onSelect: (method: MfaMethod) => void;
}

const MethodSelectPanel = ({ methods, active, selected, onSelect }: PanelProps) => {
  const { t } = useTwoFactorTranslation();
  return (
    <VoxCard>
      <div slot="body" className="two-factor__form two-factor__form--wide">
        <VoxFormLabel tag="div">
          <span id="two-factor-method">{t('selectMethod.label')}</span>
        </VoxFormLabel>
        <VoxSelectableGroup exclusive required aria-labelledby="two-factor-method">
          <div className="two-factor__methods">
            {order
              .filter((method) => methods.includes(method))
              .map((method) => (
                <VoxSelectable
                  key={method}
                  value={method}
                  selected={method === selected}
                  disabled={isTaken(method, active)}
                  onVoxClick={(event) => {
                    // The group knows nothing of a method that was chosen from the start, and would let go of it.
                    if (!event.detail.selected) event.stopPropagation();
                    // Set by hand because a click on the method already chosen changes no state,
                    // so React wouldn't render again and put the property back.
                    event.target.selected = true;
                    onSelect(method);
                  }}
                >
                  <div className="two-factor__method">
                    <VoxIcon library="fa-solid" name={icons[method]} size={10} />
                    <b>{t(`selectMethod.${method}.name`)}</b>
                    <span>{t(`selectMethod.${method}.description`)}</span>
                    {method === 'totp' && (
                      <VoxBadge outlined={method === selected}>
                        {t('selectMethod.totp.safestOption')}
                      </VoxBadge>
                    )}
                  </div>
                </VoxSelectable>
              ))}
          </div>
        </VoxSelectableGroup>
      </div>
    </VoxCard>
  );
};

export const AssociateStep = () => {
  const { t } = useTwoFactorTranslation();
  const dispatch = useKitDispatch();
  // The empty default lets the lookups below run when the request gave no data; the panel then has
  // no choices to draw.
  const { data = [], isLoading } = useAuthenticators();
  const active = findActive(data)?.authenticatorId;
  const [chosen, setChosen] = useState<MfaMethod>();
  // Until a click, the active method counts as selected. With sms active, the submit button stays
  // disabled until another method is picked; with totp active it can be pressed at once, to set up
  // a new app. With nothing active, nothing is selected and the button waits for a first pick.
  const selected = chosen ?? active;
  // Must stay below the hooks, which React needs to run in the same order on each render.
  if (isLoading) return <CentredSpinner />;
  return (
    <div className="two-factor">
      {active && (
        <VoxAlert type="info">
          {t('selectMethod.warning')}
          <Markup slot="body" html={t('selectMethod.changeNotice')} />
        </VoxAlert>
      )}
      <MethodSelectPanel
        methods={data.map(({ authenticatorId }) => authenticatorId)}
        active={active}
        selected={selected}
        onSelect={setChosen}
      />
      <div className="two-factor__buttons">
        <VoxButton variant="outlined" preset="muted" onVoxClick={() => dispatch(cancelStep())}>
          {t('cancel')}
        </VoxButton>
        <VoxButton
          disabled={!selected || isTaken(selected, active)}
          onVoxClick={() => selected && dispatch(associate({ associatingAuthenticator: selected }))}
        >
          {t('selectMethod.submit')}
        </VoxButton>
      </div>
    </div>
  );
};
