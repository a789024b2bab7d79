/*
 * Lets the reader open the nodes below a node and loads each one when it is first opened.
 * SubnodeAccordion and NodeBody render each other, with a level that ends the nesting: accordions
 * of levels 0 and 1 open in place, and what lies below them is a SubnodeItem, which hands its uid
 * to the provider's onOpenSubnode.
 */
import { skipToken } from '@reduxjs/toolkit/query';
import { useState } from 'react';
import { VoxAccordion, VoxIcon, VoxItem, VoxSkeletonText } from 'vox-design-system/react';
import { LinkService } from '@/app/browser/linkService';
import { useKitSelector } from '@/kits/core/kitStore';
import { useCustomer } from './CustomerProvider';
import type { KnowledgeBaseNodeRecord } from './knowledgeBaseApi';
import { NodeFetchError, NodeHtml } from './NodeParts';
import { useNode } from './useNode';

type Subnode = KnowledgeBaseNodeRecord['subnodes'][number];

/** A node too deep to open in place. */
const SubnodeItem = ({ subnode }: { subnode: Subnode }) => {
  const { onOpenSubnode } = useCustomer();
  // Only the icon depends on this; a click does the same in both cases.
  const isApp = useKitSelector((state) => state.customer.viewport === 'app');
  return (
    <VoxItem activatedState onVoxClick={() => onOpenSubnode?.(subnode.uid)}>
      <span slot="primary-text" className="vox-bold">
        {subnode.title}
      </span>
      <VoxIcon
        slot="content-end"
        size={4}
        {...(isApp
          ? { name: 'chevron-right', library: 'fa-regular' }
          : { name: 'arrow-up-right-from-square', library: 'fa-solid' })}
      />
    </VoxItem>
  );
};

interface NodeBodyProps {
  nodeUid: number;
  /** Nothing is loaded before. */
  show: boolean;
  level: number;
}

export const NodeBody = ({ nodeUid, show, level }: NodeBodyProps) => {
  // Hooks must run on each render, so skipToken holds the request back until show is true.
  const { node, isLoading, refetch } = useNode(show ? nodeUid : skipToken);
  if (!show) return null;
  if (isLoading) return <VoxSkeletonText lines={3} width="100%" />;
  if (!node) return <NodeFetchError onRetry={refetch} />;
  return (
    <>
      <NodeHtml html={node.content[0]?.html} />
      {node.subnodes.map((subnode) => {
        const key = `${node.uid}-${subnode.uid}`;
        // With 2 below the start node, 21 below 2 and 211 below 21: 2 has level 0 and 21 level 1,
        // so both open in place, and 211 becomes an item.
        return level === 0 ? (
          <SubnodeAccordion key={key} subnode={subnode} level={1} />
        ) : (
          <SubnodeItem key={key} subnode={subnode} />
        );
      })}
    </>
  );
};

/** A node that opens in place, or leads to a page elsewhere. */
export const SubnodeAccordion = ({ subnode, level = 0 }: { subnode: Subnode; level?: number }) => {
  // Never goes back to false: the body stays mounted after closing, so opening it again shows the
  // answer at once.
  const [wasOpened, setWasOpened] = useState(false);
  const { uid, title, externalLink } = subnode;
  // There is no node to load behind a link, so the body stays empty and the header leads away.
  if (externalLink) {
    return (
      <VoxAccordion link={LinkService.forceExternal(externalLink)}>
        <span slot="header">{title}</span>
        <div slot="body" />
      </VoxAccordion>
    );
  }
  return (
    <VoxAccordion indent icon-name="plus" onVoxAccordionOpen={() => setWasOpened(true)}>
      <span slot="header">{title}</span>
      <div slot="body">
        <NodeBody nodeUid={uid} show={wasOpened} level={level} />
      </div>
    </VoxAccordion>
  );
};
