/** The person for whom the app does something: the signed-in person or a dependent. */
export type SelectedUser = {
  readonly name: string;
  /** The profile's id. */
  readonly id: string;
  readonly cardNumber: string;
  readonly cpf?: string;
};
