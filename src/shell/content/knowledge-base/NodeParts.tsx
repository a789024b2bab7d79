import { VoxAlert } from 'vox-design-system/react';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import { useKnowledgeBaseTranslation } from './knowledgeBaseTexts';
import './NodeParts.css';

export const NodeFetchError = ({ nodeUid }: { nodeUid: number }) => {
  const { t } = useKnowledgeBaseTranslation();
  return (
    <VoxAlert type="error">
      {t('alert.warning.title')}
      <div slot="body">Could not fetch node with id {nodeUid}</div>
    </VoxAlert>
  );
};

export const NodeHtml = ({ html }: { html: string | undefined }) => (
  <SafeHtml className="knowledge-base-answer" html={html} />
);
