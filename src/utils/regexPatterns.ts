/** What text fields accept or refuse; the empty text passes all of them. */
export const REGEX_PATTERNS = {
  petName: {
    startSpace: /^\s/,
    doubleSpaces: /\s{2,}.*/,
    specialCharacters: /[!"#$%&()*+,\-./:;<=>?@[\]^_`{|}~«»‘“№]/,
    numbers: /[0-9]/,
    allowedCharacter: /^[a-zA-Z\s]*$/,
  },
  verifyId: { regex: /^[a-zA-Z0-9]*$/ },
  verifySocialAdmin: { regex: /^[a-zA-Z0-9._@]*$/ },
  verifyMarketplaceSearch: { regex: /^[a-zA-Z0-9]*$/ },
};
