export type Mail = { to: string; copy?: string; subject?: string; body?: string };

const encode = (text: string) => encodeURIComponent(text.replace(/\n/g, '\r\n')).replaceAll('%40', '@');

/** Opens the mail in whatever application writes mails. */
export function mailLink({ to, copy, subject, body }: Mail): string {
  const fields = Object.entries({ cc: copy, subject, body }).flatMap(([name, text]) =>
    text ? `${name}=${encode(text)}` : [],
  );
  return `mailto:${encode(to)}${fields.length ? '?' : ''}${fields.join('&')}`;
}
