import type { State } from './state';

/** The sign-in codes as a player would find them in the mail, newest first. */
export function mailPage({ codes }: State) {
  const rows = [...codes.values()].toReversed().map(({ email, token }) => {
    const address = email.replace(/[&<]/g, character => `&#${character.charCodeAt(0)};`);
    return `<tr><td>${address}</td><td><b>${token}</b></td></tr>`;
  });
  return `<!doctype html>
<meta charset="utf-8" />
<meta http-equiv="refresh" content="2" />
<title>Sandbox mail</title>
<style>body { font: 20px system-ui; margin: 40px } td { padding: 8px 24px 8px 0 }</style>
<h1>Sign-in codes</h1>
<table>${rows.join('') || 'No mail yet.'}</table>`;
}
