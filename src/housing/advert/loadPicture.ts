/** Brings a picture into the browser's memory, and gives its address; fails when it can't be had. */
export const loadPicture = async (address: string) => {
  const picture = new Image();
  picture.src = address;
  await picture.decode();
  return address;
};
