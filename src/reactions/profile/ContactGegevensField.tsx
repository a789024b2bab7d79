/*
 * Lists the phone numbers and email addresses of the home seeker, and draws nothing until those
 * data are there.
 */
import { VoxIcon, VoxItem } from 'vox-design-system/react';
import { useZoekende } from '@/housing/hooks/useZoekende';

/**
 * The bdi element isolates the text, so that a phone number starting with a plus keeps its order
 * on a page that runs from right to left.
 */
const ContactItem = ({ icon, text }: { icon: string; text: string }) => (
  <VoxItem className="contact-item">
    <VoxIcon slot="content-start" name={icon} size={4} />
    <bdi slot="primary-text">{text}</bdi>
  </VoxItem>
);

/** How the housing association reaches the home seeker. */
export const ContactGegevensField = () => {
  const { data: zoekende } = useZoekende();
  if (!zoekende) return null;
  const { mobiel, prive, overig } = zoekende.aanvrager1.contactgegevens.telefoonnummers;
  // Empty numbers are dropped here and doubles by the Set below, which keeps the first, so a
  // number entered as both mobiel and prive shows once and the React keys stay unique.
  const numbers = [mobiel, prive, overig].filter((number) => !!number) as string[];
  const addresses = zoekende.contactgegevens.emailadressen.map(({ emailadres }) => emailadres);
  return (
    <>
      {[...new Set(numbers)].map((number) => (
        <ContactItem key={number} icon="phone" text={number} />
      ))}
      {addresses.map((address) => (
        <ContactItem key={address} icon="mail" text={address} />
      ))}
    </>
  );
};
