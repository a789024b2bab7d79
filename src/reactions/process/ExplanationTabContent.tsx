/*
 * Draws the explanation of the letting process as text, video or both, each left out if it is
 * missing. Below it comes a link to the advert when there is a reaction.
 */
import { useTranslation } from 'react-i18next';
import { AdvertentieBekijkenListItem } from '@/housing/advert/AdvertentieBekijkenListItem';
import type { ProcesUitleg, Reactie } from '@/housing/records/reactie';
import { Video } from '@/shell/content/elements/Video';
import { List } from '@/shell/ui/List';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';
import './process.css';

/** How the letting of a dwelling goes. */
export const ExplanationTabContent = ({
  procesUitleg,
  reactie,
}: {
  procesUitleg: ProcesUitleg;
  /**
   * The advert is found through the dwelling in the reaction's own toewijzing, so no separate
   * offer has to be loaded for this tab. Without a reaction there is no id to link to, and the
   * list is omitted.
   */
  reactie?: Reactie;
}) => {
  const { t } = useTranslation();
  return (
    <div className="process-tab">
      <h2 className="vox-headline-sm">{t('procesTab.uitleg')}</h2>
      <div className="vox-margin-bottom-4">
        {procesUitleg.tekst && <SafeHtml html={procesUitleg.tekst} />}
        {procesUitleg.video?.url && <Video url={procesUitleg.video.url} hasMarginTop />}
      </div>
      <VariableHeightDivider dividerHeight={2} />
      {reactie && (
        <List>
          <AdvertentieBekijkenListItem woningId={reactie.toewijzing.woning.id} reactieId={reactie.id} />
        </List>
      )}
    </div>
  );
};
