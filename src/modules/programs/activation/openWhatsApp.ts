import { linking } from '@/platform/linking';
import { settings } from '@/settings';

/** Opens a chat with the number, in which the message is written already. */
export function openWhatsApp(number: string, message = ''): void {
  const text = message && `?text=${encodeURIComponent(message)}`;
  const digits = number.replace(/[^0-9]/g, '');
  linking.open(`${settings.URL_WHATSAPP_CHAT}${digits}${text}`);
}
