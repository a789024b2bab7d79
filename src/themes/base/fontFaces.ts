import type { FontFamily } from './lookForm';

const folder = '/@norvo-design-system-assets/15.25.17/fonts';

/** Font files lie where the icons do. No stylesheet of the build can name them: each environment has its own host. */
export const fontFaces = (families: FontFamily[], assetHost = '') =>
  families
    .flatMap(({ name, faces }) =>
      faces.map(
        ({ file, weight, style = 'normal' }) => `@font-face {
  font-family: "${name}";
  font-style: ${style};
  font-weight: ${weight};
  font-display: fallback;
  size-adjust: 100%;
  src: url("${assetHost}${folder}/${file}.woff2") format("woff2");
}
`,
      ),
    )
    .join('');
