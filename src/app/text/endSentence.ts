/** A sentence by itself, whatever the customer's text ends with; also in markup. */
export const endSentence = (text: string) => text.replace(/([^.!?:>\s])((?:\s|<\/[^>]*>)*)$/, '$1.$2');
