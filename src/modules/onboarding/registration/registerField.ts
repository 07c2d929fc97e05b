/** What the fields of the registration have in common; `taken` is a value of another account. */
export const registerField = (taken?: string) => ({
  style: { height: 46 },
  warn: (value: string) => (value === taken ? 'Já está em uso em uma conta' : undefined),
});
