import {
  type CSSProperties,
  cloneElement,
  isValidElement,
  memo,
  type ReactNode,
  type SVGProps,
  useId,
  useMemo,
} from 'react';
import type { SpriteComponent } from './themeRecord';

type Length = number | `${number}px`;

/** The artwork with a mark behind each id and each reference to one. */
const withMark = (artwork: ReactNode, mark: string): ReactNode => {
  if (Array.isArray(artwork)) return artwork.map((part) => withMark(part, mark));
  if (!isValidElement<Record<string, unknown>>(artwork)) return artwork;
  const { children, ...own } = artwork.props;
  const marked = Object.entries(own).map(([name, value]) => {
    if (typeof value !== 'string') return [name, value];
    if (name === 'id' || name === 'href') return [name, value + mark];
    return [name, value.replace(/^url\(#.*(?=\)$)/, `$&${mark}`)];
  });
  return cloneElement(artwork, Object.fromEntries(marked), ...[withMark(children as ReactNode, mark)].flat());
};

/**
 * The style of dark artwork without a ground of its own: the high-contrast theme, whose pages are dark, lays a plate
 * below it, which is as wide as the artwork.
 */
export const onPlate = (width?: number): CSSProperties => ({
  boxSizing: 'content-box',
  padding: 'var(--vox-light-plate-padding)',
  background: `var(--vox-light-plate) 0 0 / ${width ? `${width + 8}px` : '100%'} no-repeat`,
});

/** A picture of fixed size; its artwork is drawn in a view box of the same size. */
export const sprite = (
  width: Length,
  height: Length,
  artwork: ReactNode,
  style?: CSSProperties,
): SpriteComponent =>
  memo((props: SVGProps<SVGSVGElement>) => {
    // A reference leads to the page's first element of that id, which may be in a hidden copy of the picture.
    const id = useId();
    const ownArtwork = useMemo(() => withMark(artwork, id), [id]);
    return (
      // biome-ignore lint/a11y/noSvgWithoutTitle: whoever shows the picture names or hides it
      <svg
        xmlns="http://www.w3.org/2000/svg"
        width={width}
        height={height}
        viewBox={`0 0 ${Number.parseFloat(`${width}`)} ${Number.parseFloat(`${height}`)}`}
        overflow="visible"
        {...props}
        style={props.style ?? style}
      >
        {ownArtwork}
      </svg>
    );
  });
