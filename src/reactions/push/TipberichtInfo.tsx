/*
 * Explains tip messages behind an info icon, with a button to the filters in the app and, if the
 * page sets a link for it, a second one to the search profile. That link comes from the options of
 * the block and is reshaped by toButtonProps, which passes its url as link.
 */
import { useTranslation } from 'react-i18next';
import { ButtonFn } from '@/shell/content/functionalities/ButtonFn';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { InfoIcon } from '@/shell/ui/InfoIcon';
import { type FunctionalityLink, toButtonProps } from '../profile/functionalityLink';

/** Which new adverts the phone tells of. */
export const TipberichtInfo = ({ urlZoekprofiel }: { urlZoekprofiel?: FunctionalityLink }) => {
  const { t } = useTranslation();
  return (
    <InfoIcon>
      <HtmlTranslation code="notificationPreferences.newOfferNotificationInfo" />
      <ButtonFn
        type="app"
        link="/offers/filters"
        text={t('notificationPreferences.filtersButton')}
        color="primary"
      />
      {urlZoekprofiel && (
        <ButtonFn
          {...toButtonProps(urlZoekprofiel)}
          text={t('notificationPreferences.tipberichtenButton')}
          variant="outlined"
          color="primary"
        />
      )}
    </InfoIcon>
  );
};
