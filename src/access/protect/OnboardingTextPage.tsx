/*
 * Lays out a header and one or more centred paragraphs as a focus page, passing the other step
 * props on.
 */
import { FocusPage, type FocusPageProps } from '@/shell/pages/FocusPage';
import type { WizardStepProps } from '@/shell/pages/wizard';
import { Paper } from '@/shell/ui/Paper';

interface OnboardingTextPageProps extends WizardStepProps, Pick<FocusPageProps, 'FooterContent'> {
  header: string;
  /**
   * Empty paragraphs are skipped. The text itself serves as the React key, so the paragraphs of
   * one list should differ.
   */
  text: string | string[];
}

/** A step that only explains. */
export const OnboardingTextPage = ({ header, text, transitions: _, ...step }: OnboardingTextPageProps) => (
  <FocusPage {...step}>
    <Paper color="transparent">
      <div className="vox-flex vox-flex-col vox-gap-4 vox-text-center">
        <h1 className="vox-headline-md vox-color-inherit vox-margin-0">{header}</h1>
        {[text].flat().map((paragraph) => paragraph && <div key={paragraph}>{paragraph}</div>)}
      </div>
    </Paper>
  </FocusPage>
);
