import { useRef } from 'react';
import { useHyphenate } from '@/app/hooks/hyphenation/useHyphenate';
import { SafeHtml } from '@/shell/ui/SafeHtml';

/** The title on a button of the portal: long words break. */
export const PortalTitle = ({ html }: { html: string }) => {
  const ref = useRef<HTMLElement>(null);
  useHyphenate(ref);
  return <SafeHtml ref={ref} as="span" className="vox-caption vox-text-center" html={html} />;
};
