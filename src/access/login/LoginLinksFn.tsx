import type { ReactElement } from 'react';
import { VoxLink } from 'vox-design-system/react';
import { LinkService } from '@/app/browser/linkService';
import { useOnExternalLinkClick } from '@/app/browser/useOnExternalLinkClick';
import { useContentItemBySlug } from '@/app/content/useContentItem';
import { joinWithDivider } from '@/shell/ui/joinWithDivider';
import './login.css';

/** Leads out of the app, to a page for someone who is not logged in. */
export const LoginLinkItem = ({ link, text }: { link: string; text: string }) => {
  const open = useOnExternalLinkClick();
  const url = LinkService.forceExternal(link);
  return (
    <VoxLink onVoxClick={() => open({ url, showInAppBrowser: true, useMagicLink: false })}>{text}</VoxLink>
  );
};

interface LoginLinksFnProps {
  extraLinks?: ReactElement[];
  showPasswordOnly?: boolean;
}

/** What helps a user who can't log in, as far as the portal has it. */
export const LoginLinksFn = ({ extraLinks = [], showPasswordOnly = false }: LoginLinksFnProps) => {
  const forgotUsername = useContentItemBySlug('forgot-username-link');
  const forgotPassword = useContentItemBySlug('forgot-password-link');
  const register = useContentItemBySlug('register-link');
  const items = showPasswordOnly ? [forgotPassword] : [forgotUsername, forgotPassword, register];
  const links = [
    ...items.flatMap(({ id, url, title }) =>
      url ? [<LoginLinkItem key={id} link={url} text={title} />] : [],
    ),
    ...extraLinks,
  ];
  if (links.length === 0) return null;
  return <div className="login-links">{joinWithDivider(links)}</div>;
};
