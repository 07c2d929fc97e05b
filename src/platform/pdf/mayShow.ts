/** Scripts, data and other apps' addresses are no documents of the user's. */
export const mayShow = (uri: string) => /^(https?:\/\/|content:\/\/|file:\/\/|blob:|\/)/i.test(uri);

export const refusal = () => new Error('Only files and web addresses are shown');
