/*
 * Small building blocks for showing values in the sections: a labelled field, measures with their
 * unit, and markup with an optional explanation behind an icon. They hold no state; MetersLabel
 * reads the chosen language from the store.
 */
import type { ReactNode } from 'react';
import { useAppSelector } from '@/app/store/hooks';
import { InfoIcon } from '@/shell/ui/InfoIcon';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import './sections.css';

interface LabelWithFieldProps {
  label: ReactNode;
  field: ReactNode;
  info?: ReactNode;
  className?: string;
}

/**
 * Without info there is no icon. The class name is added to "field", and trimEnd removes the space
 * that remains when there is none.
 */
export const LabelWithField = ({ label, field, info, className = '' }: LabelWithFieldProps) => (
  <div className={`field ${className}`.trimEnd()}>
    <div>
      <div className="vox-label field__label">{label}</div>
      <div>{field}</div>
    </div>
    {info && <InfoIcon>{info}</InfoIcon>}
  </div>
);

export const MetersLabel = ({ meters, fraction = 2 }: { meters: number; fraction?: number }) => {
  const language = useAppSelector((state) => state.language.language);
  // Minimum and maximum are equal, so the number of decimals is fixed: 2.5 becomes "2.50 m" in
  // English and "2,50 m" in Dutch.
  const text = new Intl.NumberFormat(language, {
    minimumFractionDigits: fraction,
    maximumFractionDigits: fraction,
  }).format(meters);
  return `${text} m`;
};

/**
 * The volume is not rounded or formatted here; callers pass it ready to show.
 */
export const CubicMetersLabel = ({ volume }: { volume: ReactNode }) => (
  <>
    {volume} m<sup>3</sup>
  </>
);

/** Both are markup. */
export const TextWithInfo = ({ text, info }: { text: string; info?: string }) => (
  <div className="text-with-info">
    <SafeHtml html={text} />
    {info && (
      <InfoIcon>
        <SafeHtml html={info} />
      </InfoIcon>
    )}
  </div>
);
