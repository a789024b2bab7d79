import { SafeHtml } from '@/shell/kit/SafeHtml';

export const DynamicHtml = ({ html }: { html?: string }) => (html ? <SafeHtml html={html} /> : null);
