/*
 * Small elements are set side by side here for the catalogue, mostly in the variants that differ
 * by one property. The record maps a title to a function that returns the markup, so the elements
 * are made when a story is called.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxAvatar, VoxDivider, VoxHeaderSet, VoxIcon, VoxSpinner } from '../../../react/elements';

export const stories: Stories = {
  // Only the three measured spinners bring a label of their own; the turning one is left to its
  // default.
  Spinners: () => (
    <>
      <VoxSpinner indeterminate />
      {[0.25, 0.5, 1].map((progress) => (
        <VoxSpinner key={progress} progress={progress} aria-label="Voortgang" />
      ))}
    </>
  ),
  Avatars: () => (
    <>
      <VoxAvatar>
        <VoxIcon name="person" />
      </VoxAvatar>
      <VoxAvatar>AB</VoxAvatar>
    </>
  ),
  'Headings and dividers': () => (
    <div>
      <VoxHeaderSet alignment="center">
        <VoxIcon slot="header-start" name="home" />
        <small slot="preheader">Lindeveld</small>
        <strong slot="header">Lindelaan 12</strong>
        <span slot="subheader">Appartement</span>
      </VoxHeaderSet>
      <VoxDivider />
      <VoxDivider light />
      <div style={{ display: 'flex', height: 30 }}>
        links <VoxDivider vertical /> rechts
      </div>
    </div>
  ),
};
