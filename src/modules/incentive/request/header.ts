/** The header of the screens on which an incentive is asked for. */
export const requestHeader = {
  title: 'Solicitar incentivo saúde',
  titleAccessibilityLabel: 'Solicitar incentivo saúde',
  titleAccessibilityHint: 'Tela inicial de solicitação do incentivo saúde',
} as const;
