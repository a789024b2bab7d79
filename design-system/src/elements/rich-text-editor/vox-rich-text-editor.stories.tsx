/*
 * Shows the rich text editor in the catalogue: with a fixed toolbar, once filled and required and
 * once empty with the toolbar below, and with a floating toolbar and the insert menu. Each example
 * sets autoInitialize, so its editor starts without a call.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxRichTextEditor } from '../../../react/elements';

const wide = { width: '100%' };
const text =
  '<p>De woning ligt aan een <strong>rustige</strong> straat.</p><ul><li>Tuin op het zuiden</li></ul>';

export const stories: Stories = {
  'With a toolbar': () => (
    <>
      <VoxRichTextEditor style={wide} label="Omschrijving" autoInitialize required value={text} />
      <VoxRichTextEditor
        style={wide}
        label="Toelichting"
        autoInitialize
        placeholder="Schrijf een toelichting"
        toolbarPosition="bottom"
      />
    </>
  ),
  'With a floating toolbar': () => (
    <VoxRichTextEditor
      style={wide}
      label="Omschrijving"
      autoInitialize
      floatingToolbar
      quickInsert
      value={text}
    />
  ),
};
