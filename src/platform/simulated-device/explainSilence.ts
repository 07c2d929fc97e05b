import { deviceSimulatorUrl } from '@/settings';

/** After so many milliseconds without the services, the page says what to do. */
const PATIENCE = 5_000;

/**
 * Tells developers what to do if the services don't answer when the page opens. Without them the app can't
 * start. Gives the function to call when they answer.
 */
export function explainSilence(): () => void {
  const help = document.createElement('main');
  const timer = setTimeout(() => {
    const { origin, port } = new URL(deviceSimulatorUrl);
    help.lang = 'en';
    help.style.cssText = `position: absolute; inset: 0; z-index: 2; overflow: auto; padding: 64px 24px;
      background: #ffffff; color: #2b2f30; font: 16px/1.5 Ubuntu-Regular, sans-serif`;
    const box = `padding: 12px; border-radius: 8px; background: #e6eded; font-size: 13px;
      overflow-wrap: anywhere`;
    help.innerHTML = `
      <h1 style="color: #004b47; font: 24px/1.3 Ubuntu-Bold, sans-serif">The services don’t answer</h1>
      <p>The app looks for its services at <code>${origin}</code>. Is <code>npm start</code> still running?</p>
      <p>If it runs on another computer or in a container, start it there with this address:</p>
      <p style="${box}"><code>SANDBOX_ORIGIN=http://${location.hostname}:${port} npm start</code></p>
      <p>Then load this page again.</p>`;
    document.body.append(help);
  }, PATIENCE);
  return () => {
    clearTimeout(timer);
    help.remove();
  };
}
