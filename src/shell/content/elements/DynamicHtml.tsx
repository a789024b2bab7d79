/*
 * Passes HTML to SafeHtml, or draws nothing when it is empty.
 */
import { SafeHtml } from '@/shell/ui/SafeHtml';

export const DynamicHtml = ({ html }: { html?: string }) => (html ? <SafeHtml html={html} /> : null);
