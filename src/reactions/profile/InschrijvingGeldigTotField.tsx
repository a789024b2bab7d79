/*
 * Shows the last day of the registration, a badge with the days left, and a button that opens a
 * drawer about extending it. The button and the drawer both ask getExtension about the same home
 * seeker, so their texts and the action belong together. The links to the pages where the
 * extension is done are passed down untouched from the field to the drawer. Whether the drawer is
 * open is state of the button component.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxBadge, VoxButton } from 'vox-design-system/react';
import { useClock } from '@/app/hooks/useClock';
import { PLAIN_DATE, useFormatDate } from '@/app/text/useFormatDate';
import type { Zoekende } from '@/housing/records/zoekende';
import { ButtonFn } from '@/shell/content/functionalities/ButtonFn';
import { Drawer } from '@/shell/ui/Drawer';
import { FormattedDateTime } from '@/shell/ui/FormattedDateTime';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { type ExtensionLinks, getDaysLeft, getExtension } from './extension';
import { toButtonProps } from './functionalityLink';
import './profile.css';

interface ZoekendeProps {
  zoekende: Zoekende;
}

/**
 * Without an end date this draws nothing, while the button beside it remains.
 */
const InschrijvingGeldigTotEnMet = ({ zoekende: { inschrijfgegevens } }: ZoekendeProps) =>
  inschrijfgegevens.inschrijvingGeldigTotEnMet && (
    <FormattedDateTime value={inschrijfgegevens.inschrijvingGeldigTotEnMet} formatting={PLAIN_DATE} />
  );

const InschrijvingGeldigTotBadge = ({ zoekende: { inschrijfgegevens } }: ZoekendeProps) => {
  const { t } = useTranslation();
  const validUntil = inschrijfgegevens.inschrijvingGeldigTotEnMet;
  // Days and colour are both worked out from the clock's time, so the badge can change while the
  // page stays open.
  const days = useClock((now) => getDaysLeft(validUntil, now)?.days);
  const color = useClock((now) => getDaysLeft(validUntil, now)?.color);
  // Compares with undefined on purpose: zero days left is a value that must still be shown, and a
  // plain falsy check would hide the badge then.
  if (days === undefined) return null;
  return (
    <VoxBadge pill color={color}>
      {t('profile.totalRemainingSubscriptionDays', { totalRemainingSubscriptionDays: days })}
    </VoxBadge>
  );
};

interface InschrijvingVerlengenDrawerProps extends ZoekendeProps, ExtensionLinks {
  open: boolean;
  onClose: () => void;
}

const InschrijvingVerlengenDrawer = ({
  open,
  onClose,
  zoekende,
  ...links
}: InschrijvingVerlengenDrawerProps) => {
  const { t } = useTranslation();
  const formatDate = useFormatDate();
  const { title, explanation, action } = getExtension(zoekende);
  // Serves as the visible heading and as the accessible label of the drawer, so the two can't
  // drift apart.
  const heading = t(title, { geldigTot: formatDate(zoekende.inschrijfgegevens.inschrijvingGeldigTotEnMet) });
  // The action names which of the passed links it needs. If there is no action, or that link
  // wasn't passed, the drawer shows just its heading and explanation.
  const link = action && links[action.link];
  return (
    <Drawer open={open} onClose={onClose} aria-label={heading}>
      <h2 className="vox-headline-sm">{heading}</h2>
      <HtmlTranslation code={explanation} />
      {link && <ButtonFn {...toButtonProps(link)} text={t(action.text)} color="primary" />}
    </Drawer>
  );
};

const InschrijvingVerlengenButton = ({ zoekende, ...links }: ZoekendeProps & ExtensionLinks) => {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  // An urgent extension gets a filled button in the primary colour, otherwise a muted outline.
  const { buttonText, isUrgent } = getExtension(zoekende);
  return (
    <div className="valid-until__button">
      <VoxButton
        size="sm"
        preset={isUrgent ? 'primary' : 'muted'}
        variant={isUrgent ? 'contained' : 'outlined'}
        onVoxClick={() => setOpen(true)}
      >
        {t(buttonText)}
      </VoxButton>
      <InschrijvingVerlengenDrawer
        open={isOpen}
        onClose={() => setOpen(false)}
        zoekende={zoekende}
        {...links}
      />
    </div>
  );
};

/** Until when the registration holds, and the way to keep it. */
export const InschrijvingGeldigTotField = (props: ZoekendeProps & ExtensionLinks) => (
  <div className="valid-until">
    <InschrijvingGeldigTotEnMet zoekende={props.zoekende} />
    <InschrijvingGeldigTotBadge zoekende={props.zoekende} />
    <InschrijvingVerlengenButton {...props} />
  </div>
);
