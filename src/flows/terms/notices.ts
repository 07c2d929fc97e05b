import { settings } from '@/settings';

/** The notices for companies that use facial recognition. */
export const terms = {
  usage: { content: noticeEmbed(settings.ONE_TRUST_NOTICE_USE_FACIAL) },
  privacy: { content: noticeEmbed(settings.ONE_TRUST_NOTICE_PRIVACY_FACIAL) },
};

/** The notices for other companies. */
export const standardTerms = {
  usage: { content: noticeEmbed(settings.ONE_TRUST_NOTICE_USE) },
  privacy: { content: noticeEmbed(settings.ONE_TRUST_NOTICE_PRIVACY) },
};

/**
 * An HTML page with a notice. It sends a message if the notice can't be loaded, and enlarges the text,
 * which would be too small on a phone.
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
// Three ways to fail: the vendor's script can't be loaded, its notice can't, or nothing ever comes.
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

/** The HTML that the consent service needs in a page to show the notice. */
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
