import { DynamicHeader, type ElementFields } from './DynamicHeader';
import { DynamicHtml } from './DynamicHtml';
import { DynamicImage } from './DynamicImage';

const image = /<img\s[^>]*>/gi;

interface DynamicTextProps extends ElementFields {
  html?: string;
}

/** The pictures stand only in what the portal rendered, the text apart from them in its own field. */
export const DynamicText = ({ html = '', header, subheader, bodytext, imageorient }: DynamicTextProps) => (
  <>
    <DynamicHeader header={header} subheader={subheader} />
    {html.match(image)?.map((tag, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may stand there twice
      <DynamicImage key={index} html={tag} imageorient={imageorient} />
    ))}
    <DynamicHtml html={bodytext} />
  </>
);
