/** An iPhone opens no address with a blank, and numbers are written with some. */
export const withoutBlanks = (url: string) => url.trim().replace(/\s/g, '%20');
