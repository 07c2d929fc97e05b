/**
 * The parameters of a stack's screens. `Given` lists the screens that have parameters. For example:
 * `type MoreParams = ParamsOf<typeof MORE_SCREEN, { 'more/dependent': { … } }>`.
 */
export type ParamsOf<
  Names extends Readonly<Record<string, string>>,
  Given extends { [Name in Names[keyof Names]]?: object | undefined } = Record<never, never>,
> = {
  [Name in Names[keyof Names]]: Name extends keyof Given ? Given[Name] : undefined;
};
