/*
 * Shows one knowledge base node: its title, its answer and the nodes below it, as far as the flags
 * allow. The uid goes to useNode, whose result decides between skeleton, error with retry, and
 * content. Once a node is there, an effect logs the view and tells the document. It has to stand
 * within a CustomerProvider, because useCustomer throws without one.
 */
import { useEffect } from 'react';
import { VoxSkeletonText } from 'vox-design-system/react';
import { joinWithDivider } from '@/shell/ui/joinWithDivider';
import { useCustomer } from './CustomerProvider';
import { useLogNodeViewMutation } from './knowledgeBaseApi';
import { NodeFetchError, NodeHtml } from './NodeParts';
import { SubnodeAccordion } from './SubnodeAccordion';
import { useNode } from './useNode';

interface KnowledgeBaseNodeProps {
  startNodeUid: number | string;
  showContentTitle?: boolean;
  hideMenuStartNode?: boolean;
  hideMenuSubNodes?: boolean;
}

const NodeSkeleton = ({ showContentTitle, hideMenuStartNode, hideMenuSubNodes }: KnowledgeBaseNodeProps) => (
  <>
    {!hideMenuStartNode && (
      <>
        {showContentTitle && <VoxSkeletonText width="35%" />}
        <VoxSkeletonText lines={3} width="100%" />
      </>
    )}
    {!hideMenuSubNodes &&
      joinWithDivider(['first', 'second', 'third'].map((key) => <VoxSkeletonText key={key} width="50%" />))}
  </>
);

/** A node with its answer, and the nodes below it to open. */
export const KnowledgeBaseNode = (props: KnowledgeBaseNodeProps) => {
  const { startNodeUid, showContentTitle = true, hideMenuStartNode, hideMenuSubNodes } = props;
  // The uid is a text from the portal's form but a number from the drawer; "12" and 12 both give
  // 12.
  const nodeUid = Number.parseInt(String(startNodeUid), 10);
  const { node, isLoading, refetch } = useNode(nodeUid);
  const { customerUid, isPageRoot } = useCustomer();
  const [logNodeView] = useLogNodeViewMutation();

  // Runs after the node has been rendered, and again when the node object or the customer changes;
  // a plain rerender logs no second view.
  useEffect(() => {
    if (!node) return;
    logNodeView({ nodeUid: node.uid, customerUid });
    document.dispatchEvent(new Event('kb:content:loaded'));
  }, [node, customerUid, logNodeView]);

  // The default is handed on explicitly: props has no showContentTitle when the caller left it
  // out, and the skeleton would then lack its title line.
  if (isLoading) return <NodeSkeleton {...props} showContentTitle={showContentTitle} />;
  if (!node) return <NodeFetchError onRetry={refetch} />;
  const Heading = isPageRoot ? 'h1' : 'h2';
  return (
    <>
      {!hideMenuStartNode && (
        <>
          {showContentTitle && node.title && (
            <Heading className={isPageRoot ? 'vox-headline-xxl' : 'vox-headline-xl'}>{node.title}</Heading>
          )}
          <NodeHtml html={node.content[0]?.html} />
        </>
      )}
      {!hideMenuSubNodes &&
        joinWithDivider(
          node.subnodes.map((subnode) => <SubnodeAccordion key={subnode.uid} subnode={subnode} />),
        )}
    </>
  );
};
