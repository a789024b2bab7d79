/*
 * Catalogue examples of the accordion elements, each story a function that returns fresh JSX. They
 * put closed, open and link headers side by side, and show texts of which only the beginning is
 * visible.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxAccordion, VoxAccordionGroup, VoxCollapsible, VoxContentReveal } from '../../../react/elements';

/**
 * The space at the end keeps the sentences apart where `repeat` joins two or four of them.
 */
const text =
  'Deze lichte hoekwoning ligt nabij het station, met een tuin op het zuiden, een berging en een open keuken. ';

export const stories: Stories = {
  Accordions: () => (
    <VoxAccordionGroup style={{ width: '100%' }}>
      <VoxAccordion>
        <span slot="header">Huurprijs</span>
        <div slot="body">{text}</div>
      </VoxAccordion>
      <VoxAccordion open>
        <span slot="header">Omschrijving</span>
        <div slot="body">{text}</div>
      </VoxAccordion>
      <VoxAccordion link="https://example.org">
        <span slot="header">Elders</span>
      </VoxAccordion>
    </VoxAccordionGroup>
  ),
  Indented: () => (
    <VoxAccordion indent open iconName="plus" iconPosition="start" style={{ width: '100%' }}>
      <span slot="header">Inschrijven</span>
      <div slot="body">{text}</div>
    </VoxAccordion>
  ),
  'Beginning of a text': () => (
    <>
      <VoxCollapsible minLines={2}>{text.repeat(2)}</VoxCollapsible>
      <VoxContentReveal minHeight={100}>
        <p>{text.repeat(4)}</p>
      </VoxContentReveal>
    </>
  ),
};
