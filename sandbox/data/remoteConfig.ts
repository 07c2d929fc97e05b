/**
 * Remote configuration as it is served: people come in by their company. Values are texts; the
 * lists hold the companies' group ids as numbers.
 */
export const remoteConfig = (): Record<string, string> => ({
  min_app_version: '4.9.13',
  ios_app_store: 'https://apps.apple.com/br/app/id0000000000',
  android_google_play_store: 'https://play.google.com/store/apps/details?id=com.tavelmira.card',
  public_access: JSON.stringify({ active: false }),
  client_groups: JSON.stringify([41, 52, 74, 75, 86, 97]),
  vorna_benefits_authorized_companies: JSON.stringify([41, 52, 74, 75, 86]),
  pharmacy_benefit_not_authorized_companies: JSON.stringify([52]),
  specific_rules_by_company: JSON.stringify([]),
  prescription: JSON.stringify({ active: false }),
  reminder: JSON.stringify({ active: false }),
  shortcuts: JSON.stringify({ active: false }),
  invite_shortcut: JSON.stringify({ active: false }),
  vorna_partners: JSON.stringify([]),
  sac: JSON.stringify({
    phone: { capital: '(11) 4000-0000', otherLocations: '0800 000 0000' },
    email: 'atendimento@example.com',
    attendDays: {
      weekend: { description: 'Sábado, domingo e feriado', hours: '8h às 18h' },
      week: { description: 'Segunda a sexta', hours: '7h às 22h' },
    },
    whatsapp: {
      label: 'Enviar mensagem',
      description: 'Entre em contato',
      rightLabel: 'Abrir',
      url: 'whatsapp://send?phone=5511940000000',
    },
  }),
});
