/*
 * Shows a list element by its list type: the knowledge base through a component that is loaded
 * lazily, another type as a text that names it, and no type as a text with the content's id.
 */
import { lazyPage } from '@/shell/routing/lazyPage';
import type { PluginProps } from './pluginRegistry';

const KnowledgeBaseContent = lazyPage(
  () => import('../knowledge-base/KnowledgeBaseContent'),
  'KnowledgeBaseContent',
);

export const ListPlugin = ({ element, content }: PluginProps) => {
  const { listType } = element;
  if (listType === 'norvokennisbank_content') return <KnowledgeBaseContent element={element} />;
  return listType
    ? `Hier komt de plugin "${listType}"`
    : `Er is geen plugin geselecteerd voor content ID ${content.id}`;
};
