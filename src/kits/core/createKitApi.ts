import { buildCreateApi, coreModule, reactHooksModule } from '@reduxjs/toolkit/query/react';
import { askedWhenOnline } from '@/app/request/askedWhenOnline';
import { useKitDispatch, useKitSelector, useKitStore } from './kitStore';

const createApi = buildCreateApi(
  coreModule(),
  reactHooksModule({
    hooks: { useDispatch: useKitDispatch, useSelector: useKitSelector, useStore: useKitStore },
  }),
);

/** As the toolkit's `createApi`, with hooks that use the kits' store. */
export const createKitApi: typeof createApi = (options) => createApi({ ...askedWhenOnline, ...options });
