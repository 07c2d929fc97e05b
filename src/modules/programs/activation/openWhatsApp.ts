import { linking } from '@/platform/linking';
import { settings } from '@/settings';

/** Opens a WhatsApp chat with the number. The message is already in its text field. */
export function openWhatsApp(number: string, message = ''): void {
  const text = message && `?text=${encodeURIComponent(message)}`;
  const digits = number.replace(/[^0-9]/g, '');
  linking.open(`${settings.URL_WHATSAPP_CHAT}${digits}${text}`);
}
