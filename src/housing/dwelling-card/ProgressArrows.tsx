/*
 * Draws an arrow for each step of an allocation. The status code is turned into a step, and the
 * place of that step in `steps` decides which arrows still lie ahead.
 */
import { VoxProgressArrow, VoxProgressArrowGroup } from 'vox-design-system/react';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import { useOptionalText } from '@/translations/hasText';
import type { DwellingTypeCategorie } from '../records/advertentie';
import { getStatusMeaning, type ToewijzingStatusCode } from '../records/toewijzingStatus';

/**
 * The order counts: it is both the order of drawing and the measure of progress. The names are
 * also part of the text keys.
 */
const steps = ['contact', 'aangeboden', 'eindcontrole'] as const;

interface ProgressArrowsProps {
  statusCode: ToewijzingStatusCode;
  woningTypeCategorie: DwellingTypeCategorie;
  showLabel?: boolean;
}

/** How far an allocation has come, in three steps. */
export const ProgressArrows = ({
  statusCode,
  woningTypeCategorie,
  showLabel = false,
}: ProgressArrowsProps) => {
  const optionalText = useOptionalText();
  const { step: current } = getStatusMeaning(statusCode);
  // 'aangeboden' gives 1, so only the arrow with index 2 is still ahead. A status without a step
  // gives -1, which leaves all of them ahead.
  const reached = current ? steps.indexOf(current) : -1;
  return (
    <VoxProgressArrowGroup>
      {steps.map((step, index) => (
        <VoxProgressArrow key={step} color="success" future={index > reached}>
          {showLabel && (
            <SafeHtml
              html={optionalText(`advertentie-statusvoortgang-${step}-${woningTypeCategorie}-shorthand`)}
            />
          )}
        </VoxProgressArrow>
      ))}
    </VoxProgressArrowGroup>
  );
};
