/*
 * Tells the user that there is no valid registration and offers the way on. If the home seeker's
 * data hold a reason for deregistration, Reactivate is shown, otherwise RegisterAgain. A user
 * whose registration turns out to be active is sent on to the offers. The links for both ways come
 * from the options of the page block, and a button whose link is missing is left out.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxIcon, VoxLink } from 'vox-design-system/react';
import { historyRef } from '@/app/navigation/historyRef';
import { usePageIsInView } from '@/app/navigation/pageLocation';
import { userLogout } from '@/app/session/userSlice';
import { useAppDispatch } from '@/app/store/hooks';
import { useZoekende } from '@/housing/hooks/useZoekende';
import { ButtonFn } from '@/shell/content/functionalities/ButtonFn';
import { type FunctionalityLink, toButtonProps } from './functionalityLink';
import './profile.css';

interface EndedProps {
  urlMijnOverzicht?: FunctionalityLink;
  urlInschrijven?: FunctionalityLink;
}

/** Only the home seeker's own page can bring back a registration that has ended. */
const Reactivate = ({ urlMijnOverzicht }: EndedProps) => {
  const { t } = useTranslation();
  return (
    <>
      <strong>{t('inschrijvingVerlopen.herinschrijvenTitel')}</strong>
      <p>{t('inschrijvingVerlopen.herinschrijvenDetails')}</p>
      <div className="registration-ended__foot">
        {urlMijnOverzicht && (
          <ButtonFn
            {...toButtonProps(urlMijnOverzicht)}
            text={t('inschrijvingVerlopen.herinschrijvenKnop')}
            color="primary"
          />
        )}
      </div>
    </>
  );
};

const RegisterAgain = ({ urlInschrijven }: EndedProps) => {
  const { t } = useTranslation();
  // Logging out is offered for after registering again, as the current session still belongs to
  // the old situation.
  const dispatch = useAppDispatch();
  return (
    <>
      <strong>{t('inschrijvingVerlopen.opnieuwInschrijvenTitel')}</strong>
      <p>{t('inschrijvingVerlopen.opnieuwInschrijvenDetails')}</p>
      <div className="registration-ended__foot">
        {urlInschrijven && (
          <ButtonFn
            {...toButtonProps({ ...urlInschrijven, loginRequired: false })}
            useMagicLink={false}
            text={t('inschrijvingVerlopen.opnieuwInschrijvenKnop')}
            color="primary"
          />
        )}
      </div>
      <div className="registration-ended__after">
        <strong className="vox-caption">{t('inschrijvingVerlopen.naOpnieuwInschrijven')}:</strong>{' '}
        <VoxLink loud onVoxClick={() => dispatch(userLogout())}>
          {t('inschrijvingVerlopen.naOpnieuwInschrijvenLink')}
        </VoxLink>
      </div>
    </>
  );
};

/** What is left to do without a registration, as a block of a page of the portal. */
export const InschrijvingVerlopen = ({ options = {} }: { options?: EndedProps }) => {
  const { t } = useTranslation();
  const isInView = usePageIsInView();
  const { data: zoekende, isFetching, isLoading, error } = useZoekende();
  // Also false while the home seeker is unknown, for instance after a failed request, in which
  // case the block offers to register again.
  const isEnded = Boolean(zoekende?.inschrijfgegevens.uitschrijfReden);
  // Waits for a finished request without error, so that cached data from before the registration
  // ended don't send the user away.
  const isActive = !isFetching && !error && zoekende !== undefined && !isEnded;

  // The check on being in view keeps this page from navigating while another one is shown.
  // Replacing the history entry, rather than adding one, means that going back doesn't lead here
  // and straight on to the offers again.
  useEffect(() => {
    if (isInView && isActive) historyRef.current.replace('/offers');
  }, [isInView, isActive]);

  // Stays blank during the first load, so that the wrong one of the two ways doesn't flash by. It
  // comes after the hooks, which have to run on each render.
  if (isLoading && !error) return null;
  return (
    <div className="registration-ended">
      <span className="registration-ended__sign">
        <VoxIcon name="warning" size={12} />
      </span>
      <h2 className="vox-headline-md">{t('inschrijvingVerlopen.titel')}</h2>
      {isEnded ? <Reactivate {...options} /> : <RegisterAgain {...options} />}
    </div>
  );
};
