import { useState } from 'react';
import { VoxDrawer } from 'vox-design-system/react';
import type { ContentElement } from '@/app/content/contentItem';
import { CustomerProvider } from './CustomerProvider';
import { KnowledgeBaseNode } from './KnowledgeBaseNode';

/** As the portal's form stores them: numbers as texts. */
interface KnowledgeBaseSettings {
  startNodeUid?: string;
  showContentTitle?: string;
  hideMenuStartNode?: string;
  hideMenuSubNodes?: string;
}

const isOn = (setting: string | undefined) => !!Number.parseInt(setting ?? '', 10);

/** A part of the customer's knowledge base on a page of the portal. */
export const KnowledgeBaseContent = ({ element }: { element: ContentElement }) => {
  const [openNode, setOpenNode] = useState<number>();
  const { settings } = (element.data ?? {}) as { settings?: { content?: KnowledgeBaseSettings } };
  const content = settings?.content ?? {};
  return (
    <CustomerProvider customerUid="Website" onOpenSubnode={setOpenNode}>
      <div>
        <KnowledgeBaseNode
          startNodeUid={content.startNodeUid ?? ''}
          showContentTitle={isOn(content.showContentTitle)}
          hideMenuStartNode={isOn(content.hideMenuStartNode)}
          hideMenuSubNodes={isOn(content.hideMenuSubNodes)}
        />
      </div>
      <VoxDrawer open={openNode !== undefined} onVoxDrawerHide={() => setOpenNode(undefined)}>
        {openNode !== undefined && <KnowledgeBaseNode key={openNode} startNodeUid={openNode} />}
      </VoxDrawer>
    </CustomerProvider>
  );
};
