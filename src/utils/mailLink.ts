export type Mail = { to: string; copy?: string; subject: string; body: string };

const encode = (text: string) => encodeURIComponent(text.replace(/\n/g, '\r\n')).replaceAll('%40', '@');

/** Opens the mail in whatever application writes mails. */
export function mailLink({ to, copy, subject, body }: Mail): string {
  const fields = [copy && `cc=${encode(copy)}`, `subject=${encode(subject)}`, `body=${encode(body)}`];
  return `mailto:${encode(to)}?${fields.filter(Boolean).join('&')}`;
}
