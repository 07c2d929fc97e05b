import { linking } from '@/platform/linking';
import { digitsOf } from '@/services/text';
import { settings } from '@/settings';

/** Opens a WhatsApp chat with the number. The message is already in its text field. */
export function openWhatsApp(number: string, message = ''): void {
  const text = message && `?text=${encodeURIComponent(message)}`;
  const digits = digitsOf(number);
  linking.open(`${settings.URL_WHATSAPP_CHAT}${digits}${text}`);
}
