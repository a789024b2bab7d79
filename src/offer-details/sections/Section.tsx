import { type ReactNode, type Ref, useRef } from 'react';
import { VoxAccordion } from 'vox-design-system/react';
import { useScrollIntoViewIfNeeded } from '@/shell/scroll/useScrollIntoViewIfNeeded';
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';
import { useDwellingAccordionProps } from '../openSectionsSlice';
import './sections.css';

export type SectionRef = Ref<HTMLVoxAccordionElement>;

interface SectionAccordionProps {
  /** Under which its state is kept, for all adverts. */
  sectionName: string;
  header: ReactNode;
  children: ReactNode;
  onOpened?: () => void;
  ref?: SectionRef;
}

export const SectionAccordion = ({ sectionName, header, children, onOpened, ref }: SectionAccordionProps) => {
  const { open, onVoxAccordionOpened, onVoxAccordionClose } = useDwellingAccordionProps(sectionName);
  const body = useRef<HTMLDivElement>(null);
  useScrollIntoViewIfNeeded(open, body);
  return (
    <VoxAccordion
      ref={ref}
      className="detail-section"
      open={open}
      onVoxAccordionClose={({ target, currentTarget }) => {
        // The landlord's text may hold accordions too, which tell of themselves.
        if (target === currentTarget) onVoxAccordionClose();
      }}
      onVoxAccordionOpened={() => {
        onVoxAccordionOpened();
        onOpened?.();
      }}
    >
      <div slot="header">{header}</div>
      <div slot="body" ref={body}>
        {children}
      </div>
    </VoxAccordion>
  );
};

/** A part of a detail page that opens and closes. */
export const Section = (props: SectionAccordionProps) => (
  <div>
    <VariableHeightDivider dividerHeight={2} />
    <SectionAccordion {...props} />
  </div>
);

/** Closing and opening again brings a section into view, open or not. */
export const reopenSection = (section: { current: HTMLVoxAccordionElement | null }) => {
  if (!section.current) return;
  section.current.open = false;
  setTimeout(() => {
    if (section.current) section.current.open = true;
  }, 100);
};
