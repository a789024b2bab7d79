/*
 * Shows the textarea in the states that a catalogue should make visible. The stories share one
 * text and one full-width style. The one that is too long calls validate(true) from its ref, so
 * that it counts as touched without anyone typing.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxTextarea } from '../../../react/elements';

/**
 * With 56 characters it goes past the maxlength of 40 in the story that is too long.
 */
const text = 'Ik woon al jaren in de buurt en mijn werk is om de hoek.';
const wide = { width: '100%' };

export const stories: Stories = {
  Sizes: () =>
    ['sm', 'md', 'lg'].map((size) => (
      <VoxTextarea key={size} style={wide} size={size} rows={2} label={`Motivatie (${size})`} value={text} />
    )),
  'With a counter': () => (
    <VoxTextarea
      style={wide}
      label="Motivatie"
      placeholder="Waarom past deze woning bij u?"
      maxlength={500}
      counterShowThreshold={0}
    />
  ),
  'Too long': () => (
    <VoxTextarea
      style={wide}
      label="Motivatie"
      maxlength={40}
      value={text}
      ref={(textarea) => void textarea?.validate(true)}
    />
  ),
  'Read-only, disabled and plain': () => (
    <>
      <VoxTextarea style={wide} rows={2} label="Alleen lezen" readonly value={text} />
      <VoxTextarea style={wide} rows={2} label="Uit" disabled value={text} />
      <VoxTextarea style={wide} rows={2} label="Als tekst" plaintext readonly value={text} />
    </>
  ),
};
