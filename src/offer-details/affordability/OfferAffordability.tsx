/*
 * Shows the section of an offer in which home seekers can ask for their personal monthly costs or,
 * failing those, for their expected rent allowance alone. useShowOfferAffordability decides which
 * of the two applies, and neither shows until it is known that the dwelling concerns the home
 * seeker. Both variants share one Revealed layout and one isRevealed state. The figures are
 * mounted only after a click on the button, and mounting them is what starts their request.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import type { Offer } from '@/housing/records/advertentie';
import { Currency } from '@/shell/ui/Currency';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { Section, type SectionRef } from '../sections/Section';
import { AwaitedWoonlasten } from './AwaitedWoonlasten';
import './affordability.css';
import { useShowOfferAffordability } from './useAffordability';
import { WoonlastenExpectation } from './WoonlastenExpectation';

/**
 * Tests for a number and not for truthiness, so an allowance of 0 is still shown as an amount. If
 * the data arrive without a number, the reader gets the same error text as when the request fails,
 * but without the retry.
 */
const HuurtoeslagExpectation = ({ offerId }: { offerId: number }) => {
  const { t } = useTranslation();
  return (
    <AwaitedWoonlasten offerId={offerId} errorText="HuurtoeslagBerekenenError">
      {({ huurtoeslag }) =>
        typeof huurtoeslag === 'number' ? (
          <>
            {t('VerwachtingHuurtoeslag')}{' '}
            <strong>
              <Currency amount={huurtoeslag} withValuta centsVariant="none" />
            </strong>
          </>
        ) : (
          t('HuurtoeslagBerekenenError')
        )
      }
    </AwaitedWoonlasten>
  );
};

interface RevealedProps {
  /**
   * A translation key, as is buttonText; neither is text to show as it stands.
   */
  introduction: string;
  buttonText: string;
  isRevealed: boolean;
  onReveal: () => void;
  children: ReactNode;
}

/** Figures that are only worked out for those who ask. */
const Revealed = ({ introduction, buttonText, isRevealed, onReveal, children }: RevealedProps) => {
  const { t } = useTranslation();
  // The children are passed in as elements, but React doesn't run their components until they are
  // rendered here. Rendering them hidden instead would fetch the figures for everyone.
  return (
    <>
      <HtmlTranslation code={introduction} />
      {isRevealed ? (
        <div className="affordability__figures">{children}</div>
      ) : (
        <div className="affordability__button">
          <VoxButton preset="success" onVoxClick={onReveal}>
            {t(buttonText)}
          </VoxButton>
        </div>
      )}
    </>
  );
};

/** What the dwelling would cost the home seeker, after rent allowance. */
export const OfferAffordability = ({ offer, ref }: { offer: Offer; ref?: SectionRef }) => {
  const { t } = useTranslation();
  // At most one of these is true, because the allowance alone is offered only where there are no
  // energy costs to show.
  const { showWoonlasten, showOnlyHuurtoeslag } = useShowOfferAffordability(offer);
  // Kept here: placing a reaction takes the section away for a moment.
  const [isRevealed, setRevealed] = useState(false);
  // Goes to whichever variant is shown. There is no way back: once revealed, the figures stay so
  // for as long as this component is mounted.
  const reveal = { isRevealed, onReveal: () => setRevealed(true) };
  // Has to come after the hooks, which must run in the same order on each render. Returning null
  // leaves the component mounted, so isRevealed survives.
  if (!showWoonlasten && !showOnlyHuurtoeslag) return null;
  return (
    <Section
      ref={ref}
      sectionName="affordability"
      header={t(showWoonlasten ? 'BekijkWoonlasten' : 'ToonHuurtoeslag')}
    >
      {showWoonlasten ? (
        <Revealed {...reveal} introduction="WoonlastenDescription" buttonText="ToonPersoonlijkeWoonlasten">
          <div className="vox-bold">{t('PersoonlijkeWoonlastenHeader')}</div>
          <WoonlastenExpectation offer={offer} />
        </Revealed>
      ) : (
        <Revealed {...reveal} introduction="HuurtoeslagDescription" buttonText="ToonHuurtoeslag">
          <HuurtoeslagExpectation offerId={offer.id} />
        </Revealed>
      )}
    </Section>
  );
};
