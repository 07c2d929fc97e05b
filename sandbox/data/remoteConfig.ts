/*
 * Builds the flat table that the app reads as its configuration. Addresses and contact details
 * come from the settings for the given origin, and the rest is fixed here. Lists and objects go
 * through `JSON.stringify` first, so whoever reads those values has to parse them again.
 */
import { sandboxSettings } from '../settings';

/**
 * The remote configuration. Some lists turn features on for companies by their group ids, which are
 * numbers. Every value is a text.
 */
export function remoteConfig(origin: string): Record<string, string> {
  const settings = sandboxSettings(origin);
  // A new list or object must be stringified too: `[52]` is stored as the text "[52]", not as an
  // array. Group 52 stands in both company lists, so the two can be tried together on one company.
  return {
    min_app_version: '4.9.13',
    ios_app_store: settings.APPLE_STORE_URL,
    android_google_play_store: settings.GOOGLE_STORE_URL,
    public_access: JSON.stringify({ active: false }),
    client_groups: JSON.stringify([
      11, 41, 52, 74, 75, 86, 97, 118, 129, 163, 180, 252, 271, 279, 282,
    ]),
    vorna_benefits_authorized_companies: JSON.stringify([11, 41, 52, 74, 75, 86]),
    pharmacy_benefit_not_authorized_companies: JSON.stringify([52]),
    specific_rules_by_company: JSON.stringify([]),
    prescription: JSON.stringify({ active: true }),
    reminder: JSON.stringify({ active: false }),
    shortcuts: JSON.stringify({ active: false }),
    invite_shortcut: JSON.stringify({ active: false }),
    vorna_partners: JSON.stringify([{ id: 1, show: true }]),
    sac: JSON.stringify({
      phone: {
        capital: settings.SERVICE_PHONE_CAPITAL,
        otherLocations: settings.SERVICE_PHONE_TOLL_FREE,
      },
      email: settings.SERVICE_EMAIL,
      attendDays: {
        weekend: { description: 'Sábado, domingo e feriado', hours: '8h às 18h' },
        week: { description: 'Segunda a sexta', hours: '7h às 22h' },
      },
      whatsapp: {
        label: 'Enviar mensagem',
        description: 'Entre em contato',
        rightLabel: 'Abrir',
        url: settings.SERVICE_WHATSAPP_URL,
      },
    }),
  };
}
