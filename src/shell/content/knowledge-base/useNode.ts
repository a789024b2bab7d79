import { type SkipToken, skipToken } from '@reduxjs/toolkit/query';
import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import { selectLanguage } from '@/kits/core/customer';
import { useKitSelector } from '@/kits/core/kitStore';
import { useCustomer } from './CustomerProvider';
import { useGetNodesQuery } from './knowledgeBaseApi';

/** A node of the knowledge base in the user's language, as far as the portal has it. */
export const useNode = (nodeUid: number | SkipToken) => {
  const { customerUid, languageMapping } = useCustomer();
  const language = languageMapping[useKitSelector(selectLanguage) ?? 'nl'];
  const { currentData, isFetching, refetch } = useGetNodesQuery(
    nodeUid === skipToken ? skipToken : { nodeUids: [nodeUid], customerUid, language },
  );
  useRegisterRefetch(refetch, nodeUid === skipToken);
  return { node: currentData?.[0], isLoading: isFetching && !currentData, refetch };
};
