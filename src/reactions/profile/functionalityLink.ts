import type { ButtonFnProps } from '@/shell/content/functionalities/ButtonFn';

/** An option of a block in the portal's pages that says where a button leads. */
export interface FunctionalityLink {
  /** For type "internal" the id of a page, otherwise a path or an address. */
  url: string;
  type: string;
  loginRequired?: boolean;
}

export const toButtonProps = ({ url, type, loginRequired }: FunctionalityLink): ButtonFnProps => ({
  link: url,
  type,
  loginRequired,
});
