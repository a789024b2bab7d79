import { VoxProgressArrow, VoxProgressArrowGroup } from 'vox-design-system/react';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import type { DwellingTypeCategorie } from '../records/advertentie';
import { ToewijzingStatusCode as Status } from '../records/reactie';

const steps = ['contact', 'aangeboden', 'eindcontrole'] as const;

const stepByStatus: Partial<Record<Status, (typeof steps)[number]>> = {
  [Status.COOPTATIE]: 'contact',
  [Status.GROEPSAANBIEDING]: 'contact',
  [Status.INTERESSEPEILING]: 'contact',
  [Status.IN_TOEWIJZING]: 'contact',
  [Status.KANDIDAATVOORSTEL]: 'contact',
  [Status.AANGEBODEN]: 'aangeboden',
  [Status.GEWEIGERD]: 'aangeboden',
  [Status.INTERESSE]: 'aangeboden',
  [Status.GEACCEPTEERD]: 'eindcontrole',
  [Status.GEACCEPTEERD_CORPORATIE]: 'eindcontrole',
  [Status.VERKOCHT_ONDER_VOORBEHOUD]: 'eindcontrole',
};

interface ProgressArrowsProps {
  statusCode: Status;
  woningTypeCategorie: DwellingTypeCategorie;
  showLabel?: boolean;
}

/** How far an allocation has come, in three steps. */
export const ProgressArrows = ({
  statusCode,
  woningTypeCategorie,
  showLabel = false,
}: ProgressArrowsProps) => {
  const currentStep = stepByStatus[statusCode];
  const reached = currentStep ? steps.indexOf(currentStep) : -1;
  return (
    <VoxProgressArrowGroup>
      {steps.map((step, index) => (
        <VoxProgressArrow key={step} color="success" future={index > reached}>
          {showLabel && (
            <HtmlTranslation code={`advertentie-statusvoortgang-${step}-${woningTypeCategorie}-shorthand`} />
          )}
        </VoxProgressArrow>
      ))}
    </VoxProgressArrowGroup>
  );
};
