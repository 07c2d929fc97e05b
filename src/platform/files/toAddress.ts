export const toAddress = (uri: string) => (uri.startsWith('/') ? `file://${uri}` : uri);
