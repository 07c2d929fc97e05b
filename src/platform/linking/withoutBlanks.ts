/** Encodes blanks, as in phone numbers, because iPhones can't open addresses that contain them. */
export const withoutBlanks = (url: string) => url.trim().replace(/\s/g, '%20');
