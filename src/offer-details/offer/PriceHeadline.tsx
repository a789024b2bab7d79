import './offer.css';

/** "€ 650,00 - 900,00 / month": in every language the amounts read from the left. */
export const PriceHeadline = ({ text }: { text?: string }) => (
  <div className="vox-headline-lg offer-price">
    <span dir="ltr">{text}</span>
  </div>
);
