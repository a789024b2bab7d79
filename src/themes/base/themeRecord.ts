import type { ComponentType, CSSProperties, SVGProps } from 'react';

/** A picture as one inline svg element; the caller's properties win over its own. */
export type SpriteComponent = ComponentType<SVGProps<SVGSVGElement>>;

/** Pictures by name, in lower case without hyphens. */
export type SpriteMap = Record<string, SpriteComponent>;

export interface ColourGroup {
  light: string;
  main: string;
  dark: string;
  contrastText: string;
}

type Heading = Required<
  Pick<
    CSSProperties,
    'color' | 'fontFamily' | 'fontWeight' | 'fontSize' | 'textTransform' | 'lineHeight' | 'margin'
  >
>;

type TextStyle = Pick<
  CSSProperties,
  'color' | 'fontFamily' | 'fontWeight' | 'fontSize' | 'textTransform' | 'lineHeight'
>;

/** The look of the app's own screens; the elements of the design system read the tokens themselves. */
export interface AppThemeOptions {
  palette: {
    /** Any CSS background; `appBackgroundContrast` is for what stands directly on it. */
    appBackground: string;
    appBackgroundContrast: string;
    usePageBackground: boolean;
    accordionColor: string;
    accordionBackground: string;
    gradient: { toBottom: string; toTop: string; toLeft: string; toRight: string };
    primary: ColourGroup;
    secondary: ColourGroup;
    accent: ColourGroup;
    error: ColourGroup;
    info: ColourGroup;
    success: ColourGroup;
    warning: ColourGroup;
    grey: Record<25 | 50 | 100 | 200 | 300 | 400 | 500 | 600 | 700 | 800 | 900, string>;
    text: { primary: string; secondary: string };
  };
  typography: {
    fontFamily: string;
    h1: Heading;
    h2: Heading;
    h3: Heading;
    h4: Heading;
    h5: Heading;
    h6: Heading;
    subtitle1: TextStyle;
    subtitle2: TextStyle;
    caption: TextStyle;
    caption2: TextStyle;
    body1: TextStyle;
    body2: TextStyle;
    body3: TextStyle;
    label: TextStyle;
    overline: TextStyle;
    button: TextStyle;
    appBar: { default: TextStyle; main: TextStyle };
    paperSectionHeader: TextStyle;
  };
  iconSizes: { md: string; l: string; xl: string; xxl: string };
  /** Styles of the widget kit's components, by component and rule. */
  overrides: Record<string, Record<string, CSSProperties>>;
  shape: { borderRadius: string | number };
  components: {
    paper: { borderRadius: number };
    topTaskMenu: {
      background: string;
      iconColor: string;
      textTransform?: string;
      titleColor?: string;
      buttonLabelColor?: string;
    };
    footerMenu?: { activeItemColor?: string };
    tileButtonsPanel?: { iconColor?: string };
  };
  /** One shadow per elevation, 0 to 24. */
  shadows: string[];
  sprites: SpriteMap;
}

export type CustomerThemeBuilder = () => Promise<AppThemeOptions>;
