/*
 * Draws a section from a list of label and value pairs. Callers may put conditions straight into
 * the list, because entries that turn out false are skipped.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { joinWithDivider } from '@/shell/ui/joinWithDivider';
import { LabelWithField } from './fields';
import { Section } from './Section';

/**
 * The label and info are translation keys; the field is shown as it is.
 */
type Field = [label: string, field: ReactNode, info?: string];

/** Labelled values with dividers; those without a value are left out, and a section without any is. */
export const FieldSection = ({
  sectionName,
  title,
  fields,
}: {
  sectionName: string;
  title: string;
  fields: (Field | false)[];
}) => {
  const { t } = useTranslation();
  // The test is for truthiness, so a number 0 or an empty string is left out as well, while the
  // string "0" stays. Labels serve as React keys and must differ within a section.
  const shown = fields.filter((field) => field !== false && !!field[1]) as Field[];
  if (shown.length === 0) return null;
  return (
    <Section sectionName={sectionName} header={t(title)}>
      {joinWithDivider(
        shown.map(([label, field, info]) => (
          <LabelWithField key={label} label={t(label)} field={field} info={info && t(info)} />
        )),
      )}
    </Section>
  );
};
