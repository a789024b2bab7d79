interface ButtonDividerProps {
  /** A spacing token that it keeps free above and below. */
  whiteSpace?: string;
  /** A shade of grey. */
  color?: string;
  className?: string;
}

/** A thin vertical line between buttons. */
export const ButtonDivider = ({ whiteSpace, color = '50', className }: ButtonDividerProps) => {
  const space = whiteSpace ? `var(--vox-space-${whiteSpace})` : '0px';
  return (
    <span
      className={className}
      style={{
        display: 'inline-block',
        alignSelf: 'stretch',
        height: `calc(100% - 2 * ${space})`,
        marginBlock: space,
        borderInlineEnd: `1px solid var(--vox-color-grey-${color})`,
      }}
    />
  );
};
