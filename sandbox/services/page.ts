/*
 * Wraps a title and a body in a complete HTML document with its styles inline. `page` escapes the
 * title but inserts the body as it is, so callers have to pass values from a request or an account
 * through `escapeHtml` before they put them into the body.
 */
import { htmlPage, type Reply } from '../router';

/** Creates a web page in the sandbox's style. `body` is HTML. */
export const page = (title: string, body: string): Reply =>
  htmlPage(`<!doctype html>
<html lang="pt-BR">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<style>
  * { box-sizing: border-box; }
  body { margin: 0; background: #f6f8f8; color: #252527; font: 16px/1.5 system-ui, sans-serif; }
  main { max-width: 26rem; min-height: 100vh; margin: auto; padding: 3rem 1.5rem; background: #fff; }
  h1 { margin: 0 0 .75rem; color: #00201e; font-size: 1.5rem; line-height: 1.25; }
  h4 { margin: 2rem 0 .5rem; color: #00201e; font-size: 1.125rem; }
  p { margin: 0 0 1rem; }
  label { display: block; margin: 1rem 0 .25rem; font-weight: 600; }
  input, select { width: 100%; height: 3rem; padding: 0 .875rem; border: 1px solid #8a9696; border-radius: .5rem; font: inherit; }
  button, a.button { display: block; width: 100%; margin-top: 1rem; padding: .75rem; border: 0; border-radius: .5rem;
    background: #005357; color: #fff; font: inherit; font-weight: 600; text-align: center; text-decoration: none; cursor: pointer; }
  a.quiet { background: none; color: #005357; }
  :focus-visible { outline: 3px solid #b4ff2c; outline-offset: 2px; }
  [role=alert] { padding: .75rem 1rem; border-radius: .5rem; background: #feeceb; color: #8f1d14; }
</style>
</head>
<body><main>
${body}
</main></body>
</html>`);

/**
 * Numeric references make a text fit between tags and inside quoted attributes: `a<b` becomes
 * `a&#60;b`. The text is replaced in a single pass, so the `&` of a new reference isn't escaped
 * again. Calling this twice on one text would show the references on the page.
 */
export const escapeHtml = (text: string): string =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
