/** Whom something is done for: the signed-in person or a dependent. */
export type SelectedUser = {
  readonly name: string;
  /** The profile's. */
  readonly id: string;
  readonly cardNumber: string;
  readonly cpf?: string;
};
