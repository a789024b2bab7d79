/*
 * Holds the two pieces that the start node and the nodes below it share: the error with its retry,
 * and the answer's HTML, shown through SafeHtml.
 */
import { ErrorComponent } from '@/shell/frame/ErrorComponent';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import './NodeParts.css';

export const NodeFetchError = ({ onRetry }: { onRetry: () => void }) => (
  <ErrorComponent retryFunction={onRetry} />
);

export const NodeHtml = ({ html }: { html: string | undefined }) => (
  <SafeHtml className="knowledge-base-answer" html={html} />
);
