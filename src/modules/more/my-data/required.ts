/** Gives an error text if the value is empty. */
export const required = (value: string) => (value ? undefined : 'Campo obrigatório');
