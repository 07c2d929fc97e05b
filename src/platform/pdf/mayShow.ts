/** Whether the address can be a document of the user, and not a script, data or another app. */
export const mayShow = (uri: string) => /^(https?:\/\/|content:\/\/|file:\/\/|blob:|\/)/i.test(uri);

export const refusal = () => new Error('Only files and web addresses are shown');
