/** The common properties of the registration's fields. `taken` is a value that another account has. */
export const registerField = (taken?: string) => ({
  style: { height: 46 },
  warn: (value: string) => (value === taken ? 'Já está em uso em uma conta' : undefined),
});
