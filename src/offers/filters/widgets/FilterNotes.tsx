/*
 * Renders what accompanies a filter: a row of links that open in a new tab, and an explanation
 * with an optional header and description.
 */
import { useTranslation } from 'react-i18next';
import { VoxIcon, VoxLink } from 'vox-design-system/react';
import { LinkService } from '@/app/browser/linkService';
import type { FilterConfigurationRentEntry } from '@/housing/portal/portalConfiguration';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { useHasTranslation } from '@/translations/hasText';

/** What the portal has to read about a filter. */
export const FilterLinks = ({ links }: { links: NonNullable<FilterConfigurationRentEntry['links']> }) => (
  <div>
    {links.map(({ label, localizedLink }) => (
      <span key={label}>
        <VoxLink iconPosition="end" link={LinkService.forceExternal(localizedLink)} linkTarget="_blank">
          {label}
          <VoxIcon slot="icon" name="open_in_new" size={4} />
        </VoxLink>
        {'\u00a0'}
      </span>
    ))}
  </div>
);

/**
 * The header is a translation key and is left out when no text exists for it, as t would otherwise
 * show the bare key. The description goes through HtmlTranslation, so it may hold markup.
 */
export const FilterExplanation = ({
  explanation: { header, description },
}: {
  explanation: NonNullable<FilterConfigurationRentEntry['explanation']>;
}) => {
  const { t } = useTranslation();
  const hasTranslation = useHasTranslation();
  return (
    <div>
      {header && hasTranslation(header) && <div className="vox-bold">{t(header)}</div>}
      {description && <HtmlTranslation code={description} />}
    </div>
  );
};
