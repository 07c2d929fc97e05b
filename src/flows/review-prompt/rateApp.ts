import { deviceInfo } from '@/platform/device-info';
import { storeReview } from '@/platform/store-review';
import { logEvent } from '@/services/analytics';
import { getItem, setItem } from '@/services/storage';

const FIRST_REQUEST = 'last_review_date';
const DAY = 86_400_000;

/**
 * Asks for a review in the store: at the first call, and at calls that come 30 days or more later. The
 * store decides whether the prompt really appears. Never fails.
 */
export async function rateApp(): Promise<void> {
  try {
    const stored = await getItem(FIRST_REQUEST);
    logEvent('store_review_suggestion_view', { days_since_last: stored ?? undefined });

    if (!stored) {
      await setItem(FIRST_REQUEST, new Date().toISOString());
      reviewApp();
    } else if ((Date.now() - Date.parse(stored)) / DAY >= 30) {
      reviewApp();
    }
  } catch {
    // If the date of the last request can't be read or stored, the app doesn't ask.
  }
}

function reviewApp() {
  const { platform } = deviceInfo;
  logEvent('store_review_prompt_shown', { platform });
  storeReview.request().catch(() => logEvent('store_review_fallback_opened', { platform }));
}
