/*
 * Turns the settings of the rich text element into options for SunEditor. The plugins, the buttons
 * and the attributes of the editable field are fixed; the mode, sizes, placeholder, language and
 * insert menu follow the settings. A locale that does not start with "nl" leaves lang undefined.
 */
import nl from 'suneditor/langs/nl';
import { align, blockquote, blockStyle, hr, image, link, list, table } from 'suneditor/plugins';
import type { SunEditor } from 'suneditor/types';
import { localeService } from '../../locales/localeService';

export interface RichTextEditorInstance extends SunEditor.Instance {}
export type RichTextEditorOptions = SunEditor.InitOptions;

/**
 * The element passes itself as the settings, so these names have to match its properties.
 */
interface Settings {
  floatingToolbar: boolean;
  height: number | string;
  heightMax?: number | string;
  placeholder?: string;
  quickInsert: boolean;
  toolbarPosition: string;
  toolbarVisibleWithoutSelection: boolean;
  voxId: string;
}

/**
 * A floating toolbar goes before its position: with floatingToolbar and "bottom" the mode is still
 * a balloon. Without it, any position other than "bottom" gives the toolbar at the top.
 */
const getMode = (settings: Settings): RichTextEditorOptions['mode'] => {
  if (settings.floatingToolbar) return settings.toolbarVisibleWithoutSelection ? 'balloon-always' : 'balloon';
  return settings.toolbarPosition === 'bottom' ? 'classic:bottom' : 'classic';
};

/** What the element's own settings mean to the editor. */
export const getEditorOptions = (settings: Settings): RichTextEditorOptions => ({
  plugins: [align, blockquote, blockStyle, hr, image, link, list, table],
  buttonList: [
    ['blockStyle', 'bold', 'italic', 'underline'],
    ['list', 'align'],
    ['link', 'image', 'table'],
    ['undo', 'redo'],
  ],
  mode: getMode(settings),
  ...(settings.quickInsert && { blockHandle: { menu: ['heading', 'list', 'blockquote', 'hr', 'table'] } }),
  lang: localeService.locale.startsWith('nl') ? nl : undefined,
  height: settings.height,
  maxHeight: settings.heightMax,
  placeholder: settings.placeholder,
  charCounter: false,
  statusbar: false,
  // Else nobody gets out of the text by keyboard.
  tabDisable: true,
  editableFrameAttributes: {
    id: settings.voxId,
    role: 'textbox',
    'aria-multiline': 'true',
    spellcheck: 'true',
  },
});
