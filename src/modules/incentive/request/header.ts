/** The header of the screens on which an incentive is asked for; the way back is each screen's own. */
export const requestHeader = {
  title: 'Solicitar incentivo saúde',
  titleAccessibilityLabel: 'Solicitar incentivo saúde',
  titleAccessibilityHint: 'Tela inicial de solicitação do incentivo saúde',
  backButtonAccessibilityHint: 'Botão de voltar para tela anterior',
} as const;
