/*
 * Draws a bar in years with ticks for the waiting times of others, the home seeker's marker above
 * it and the marker of the average below. The positions come from getSlaagkansScale as
 * percentages, so the picture fits any width without measuring.
 */
import { useTranslation } from 'react-i18next';
import { VoxIcon } from 'vox-design-system/react';
import { lowerCase } from '@/app/text/lowerCase';
import { getSlaagkansScale } from './scale';
import './slaagkans.css';

/**
 * Exported so that the explanation under the picture can use the same icons as the markers.
 */
export const OWN_ICON = 'person';
export const AVERAGE_ICON = 'hourglass_bottom';

const SlaagkansMarker = ({ position, icon }: { position: number; icon: string }) => (
  <div className="slaagkans__marker-row">
    <VoxIcon name={icon} size={8} className="slaagkans__marker" style={{ left: `${position}%` }} />
  </div>
);

interface SlaagkansVisualProps {
  wachttijdenInMaanden: number[];
  inschrijfduurInDagen: number;
}

/** The home seeker's registration time among the waiting times of others. */
export const SlaagkansVisual = ({ wachttijdenInMaanden, inschrijfduurInDagen }: SlaagkansVisualProps) => {
  const { t, i18n } = useTranslation();
  // Waiting times of 12, 24 and 24 months with 0 days registered give a scale of 3 years: ticks at
  // 33% and 66%, the second wider as it stands for two lettings, the average of 20 months at 55%
  // and the own marker at 0%. The middle label is then 1.5, written in the user's language. An
  // average below 50% moves the caption to its other variant.
  const { years, own, average, ticks } = getSlaagkansScale(wachttijdenInMaanden, inschrijfduurInDagen);
  return (
    <div className="slaagkans">
      <SlaagkansMarker position={own} icon={OWN_ICON} />
      <div className="slaagkans__bar">
        {ticks.map(({ months, position, width }) => (
          <span key={months} className="slaagkans__tick" style={{ left: `${position}%`, width }} />
        ))}
      </div>
      <div className="slaagkans__axis">
        <span>0</span>
        <span>{new Intl.NumberFormat(i18n.language).format(years / 2)}</span>
        <span>{years}</span>
      </div>
      <div className={`slaagkans__caption ${average < 50 ? 'slaagkans__caption--end' : ''}`.trimEnd()}>
        {lowerCase(t('inschrijfduur'))} &gt;
      </div>
      <SlaagkansMarker position={average} icon={AVERAGE_ICON} />
    </div>
  );
};
