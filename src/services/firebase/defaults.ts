/*
 * Builds the table of defaults that `FirebaseApp` sets before it fetches the remote configuration,
 * so that a key has a value even if the fetch fails. Store links and contact data are copied from
 * the settings once, when the module loads; the other values are fixed here.
 */
import { settings } from '@/settings';

/** The phone numbers and addresses of customer service. */
export type SacConfig = {
  phone: { capital: string; otherLocations: string };
  email: string;
  /**
   * The hours are texts to show, such as "8h às 18h", not times to reckon with.
   */
  attendDays: {
    weekend: { description: string; hours: string };
    week: { description: string; hours: string };
  };
  whatsapp: { label: string; description: string; rightLabel: string; url: string };
};

/**
 * The type makes the compiler report a field missing here, but it checks nothing at run time.
 */
const sac: SacConfig = {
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
};

/** Used until the first values have been loaded. */
export const remoteConfigDefaults = {
  push_api: '',
  push_api_key: '',
  min_app_version: '4.9.13',
  ios_app_store: settings.APPLE_STORE_URL,
  android_google_play_store: settings.GOOGLE_STORE_URL,
  ios_min_app_version: '3.20.14',
  android_min_app_version: '3.20.15',
  sso_client_id: '',
  sso_client_secret: '',
  token: { active: false },
  prescription: { active: false },
  reminder: { active: false },
  refund: { active: false },
  shortcuts: { active: false },
  public_access: { active: true },
  invite_shortcut: { active: false },
  client_groups: [],
  specific_rules_by_company: [],
  vorna_benefits_authorized_companies: [],
  pharmacy_benefit_not_authorized_companies: [],
  vorna_partners: [],
  sac,
};
