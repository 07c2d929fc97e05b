/** What is wrong with an empty value. */
export const required = (value: string) => (value ? undefined : 'Campo obrigatório');
