const titles = { help: 'Knowledge Base', privacy: 'Privacy Policy', terms: 'Terms of Conditions' };

/** Where the configuration leads players who want to know more. */
export const pageAddresses = (url: string) => ({
  knowledgeBaseUrl: `${url}/pages/help`,
  privacyPolicyUrl: `${url}/pages/privacy`,
  termsOfUseUrl: `${url}/pages/terms`,
});

/** The page at an address; the knowledge base has one for each of its paths. */
export function infoPage(path: string) {
  const [name = '', ...rest] = path.split('/').filter(Boolean);
  const title = titles[name as keyof typeof titles];
  return `<!doctype html>
<meta charset="utf-8" />
<meta name="viewport" content="width=device-width" />
<title>${title}</title>
<style>body { max-width: 640px; margin: 40px auto; padding: 0 20px; font: 18px/1.5 system-ui }</style>
<h1>${title}</h1>
<p>${rest.map(encodeURIComponent).join(' / ') || 'The sandbox has nothing to tell here.'}</p>`;
}
