/*
 * Puts descriptive text in a section of its own, where a long text can be unfolded. WebsiteText is
 * the variant for markup; other content can go straight into DescriptionSection.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxContentReveal } from 'vox-design-system/react';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import { Section } from './Section';

/** What the landlord writes; long texts open. */
export const DescriptionSection = ({ children }: { children: ReactNode }) => {
  const { t } = useTranslation();
  return (
    <Section sectionName="description" header={t('Description')}>
      <VoxContentReveal openText={t('LessDescription')} closedText={t('MoreDescription')}>
        {children}
      </VoxContentReveal>
    </Section>
  );
};

/**
 * Null, undefined and an empty string give nothing at all, so no header appears above an empty
 * body.
 */
export const WebsiteText = ({ html }: { html?: string | null }) =>
  html ? (
    <DescriptionSection>
      <SafeHtml html={html} />
    </DescriptionSection>
  ) : null;
