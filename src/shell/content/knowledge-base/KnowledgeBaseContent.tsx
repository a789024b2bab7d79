import { useState } from 'react';
import { VoxDrawer } from 'vox-design-system/react';
import type { ContentElement } from '@/app/content/contentItem';
import { BackButtonPriority, useHardwareBackButton } from '@/app/navigation/hardwareBackButton';
import { usePageIsInView } from '@/app/navigation/pageLocation';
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

interface NodeDrawerProps {
  /** The last one opened: it stays until the drawer has slid away. */
  nodeUid: number | undefined;
  open: boolean;
  onHide: () => void;
  onHidden: () => void;
}

/** It lies over all pages: another than its own closes it. */
const NodeDrawer = ({ nodeUid, open, onHide, onHidden }: NodeDrawerProps) => {
  const isOpen = usePageIsInView() && open;
  useHardwareBackButton(BackButtonPriority.FULL_SCREEN, onHide, isOpen);
  return (
    <VoxDrawer open={isOpen} onVoxDrawerHide={onHide} onVoxDrawerHidden={onHidden}>
      {nodeUid !== undefined && <KnowledgeBaseNode key={nodeUid} startNodeUid={nodeUid} />}
    </VoxDrawer>
  );
};

/** A part of the customer's knowledge base on a page of the portal. */
export const KnowledgeBaseContent = ({ element }: { element: ContentElement }) => {
  const [nodeUid, setNodeUid] = useState<number>();
  const [isOpen, setOpen] = useState(false);
  const { settings } = (element.data ?? {}) as { settings?: { content?: KnowledgeBaseSettings } };
  const content = settings?.content ?? {};

  const openNode = (uid: number) => {
    setNodeUid(uid);
    setOpen(true);
  };
  return (
    <CustomerProvider customerUid="Website" onOpenSubnode={openNode}>
      <div>
        <KnowledgeBaseNode
          startNodeUid={content.startNodeUid ?? ''}
          showContentTitle={isOn(content.showContentTitle)}
          hideMenuStartNode={isOn(content.hideMenuStartNode)}
          hideMenuSubNodes={isOn(content.hideMenuSubNodes)}
        />
      </div>
      <NodeDrawer
        nodeUid={nodeUid}
        open={isOpen}
        onHide={() => setOpen(false)}
        onHidden={() => !isOpen && setNodeUid(undefined)}
      />
    </CustomerProvider>
  );
};
