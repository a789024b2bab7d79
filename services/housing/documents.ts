import { assemblePdf, write } from '../portal/pictures/pdf';

/** A page with the name of the document. */
export const createDocument = (documentId: string) =>
  assemblePdf([[write(80, 740, 26, `Document ${documentId}`)]]);

/** Both ways of naming a file occur: plainly, and encoded for names with other than Latin letters. */
export const disposition = (documentId: string) =>
  Number(documentId) % 2
    ? `attachment; filename="Inschrijfbewijs ${documentId}.pdf"`
    : `attachment; filename*=UTF-8''${encodeURIComponent(`Inkomensverklaring één ${documentId}.pdf`)}`;
