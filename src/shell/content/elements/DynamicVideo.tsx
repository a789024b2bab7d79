/*
 * Puts the optional header above the film, and redraws when it gets another fields object.
 */
import { memo } from 'react';
import { DynamicHeader, type ElementFields } from './DynamicHeader';
import { Video } from './Video';

export const DynamicVideo = memo(({ fields }: { fields: ElementFields }) => (
  <>
    <DynamicHeader {...fields} />
    <Video url={fields.tx_youtubevideo_url} />
  </>
));
