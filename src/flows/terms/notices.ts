import { settings } from '@/settings';

/** The notices on facial recognition. */
export const terms = {
  usage: { content: noticeEmbed(settings.ONE_TRUST_NOTICE_USE_FACIAL) },
  privacy: { content: noticeEmbed(settings.ONE_TRUST_NOTICE_PRIVACY_FACIAL) },
};

/** The same documents for companies that don't use it. */
export const standardTerms = {
  usage: { content: noticeEmbed(settings.ONE_TRUST_NOTICE_USE) },
  privacy: { content: noticeEmbed(settings.ONE_TRUST_NOTICE_PRIVACY) },
};

/**
 * A whole page around one notice, which sends a message when the notice can't be had. The consent
 * vendor's own text is too small for a phone.
 */
export const noticePage = (embed: string) => `<!DOCTYPE html>
<html lang="pt-BR">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<script>
const fail = () => {
  if (!document.querySelector('.otnotice')?.textContent) window.ReactNativeWebView?.postMessage('failed');
};
// The vendor's script can't be had, or the notice that it asks for; or neither says so.
addEventListener('error', ({ target }) => target.tagName === 'SCRIPT' && fail(), true);
addEventListener('unhandledrejection', fail);
setTimeout(fail, 10000);
</script>
</head>
<body>
${embed}
<script>
const style = document.createElement('style');
style.textContent = 'body, html, .otnotice { font-size: 18px !important; }';
document.head.append(style);
</script>
</body>
</html>`;

/** What the consent vendor wants in a page that shows the notice. */
function noticeEmbed(id: string) {
  const { ONE_TRUST_REQUEST_API_URL, ONE_TRUST_NOTICE_SCRIPT_URL } = settings;
  const { ONE_TRUST_NOTICE_CONTENT_URL, ONE_TRUST_TENANT_ID } = settings;
  const callbackUrl = `${ONE_TRUST_REQUEST_API_URL}/privacyNotices/stats/views`;
  const notice = `${ONE_TRUST_NOTICE_CONTENT_URL}/${ONE_TRUST_TENANT_ID}/privacy-notices/${id}.json`;
  return `<div id="otnotice-${id}" class="otnotice"></div>
<script src="${ONE_TRUST_NOTICE_SCRIPT_URL}" settings="${btoa(JSON.stringify({ callbackUrl }))}"></script>
<script>
window.OneTrust?.NoticeApi.Initialized.then(() => OneTrust.NoticeApi.LoadNotices(['${notice}']));
</script>`;
}
