/** The header of the screens that request an incentive. */
export const requestHeader = {
  title: 'Solicitar incentivo saúde',
  titleAccessibilityLabel: 'Solicitar incentivo saúde',
  titleAccessibilityHint: 'Tela inicial de solicitação do incentivo saúde',
} as const;
