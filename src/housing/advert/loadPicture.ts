/** Brings a picture into the browser's memory, and gives its address; fails when it can't be had. */
export const loadPicture = (address: string) =>
  new Promise<string>((resolve, reject) => {
    const picture = new Image();
    picture.onload = () => resolve(address);
    picture.onerror = () => reject(new Error(`No picture at ${address}`));
    picture.src = address;
  });
