/** Hands a native event on as the element's own, which alone is seen outside. */
export const passOn =
  <Detail>(event: { emit(detail?: Detail): unknown }) =>
  (native: Event) => {
    native.stopPropagation();
    event.emit(native as Detail);
  };
