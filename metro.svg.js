// An SVG file is a component: plain <svg> in the browser, react-native-svg on phones.
const { transform: toComponent } = require('@svgr/core');
const babel = require('@expo/metro-config/babel-transformer');

const OWN = 'OWN';

/** Lets a shape without an outline be transparent by its colour: by `opacity`, the browser composes it as a layer. */
const withoutLayers = {
  name: 'withoutLayers',
  fn() {
    const outlined = [false];
    return {
      element: {
        enter({ name, attributes }) {
          const isOutlined = outlined.at(-1) || (attributes.stroke ?? 'none') !== 'none';
          outlined.push(isOutlined);
          if (name !== 'path' || isOutlined || !attributes.opacity || attributes['fill-opacity']) return;
          attributes['fill-opacity'] = attributes.opacity;
          delete attributes.opacity;
        },
        exit() {
          outlined.pop();
        },
      },
    };
  },
};

const config = {
  memo: true,
  plugins: ['@svgr/plugin-svgo', '@svgr/plugin-jsx'],
  svgoConfig: {
    plugins: [
      {
        name: 'preset-default',
        // Turned ellipses become paths that need no turning.
        params: { overrides: { removeViewBox: false, convertShapeToPath: { convertArcs: true } } },
      },
      withoutLayers,
      { name: 'prefixIds', params: { prefix: OWN, delim: '' } },
      'removeXMLNS',
    ],
  },
};
const browser = {
  ...config,
  svgProps: { 'aria-hidden': 'true', style: "{({ display: 'block', flexShrink: 0 })}" },
};
const phone = { ...config, native: true };

/**
 * Gives each drawing on a page ids of its own. With shared ones, a drawing on a covered screen would take the clip
 * paths away from all others.
 */
const withOwnIds = code =>
  `import { useId } from 'react';\n${code}`
    .replace(/=> (<.*>);/s, '=> {\nconst own = useId();\nreturn $1;\n};')
    .replace(new RegExp(`="([^"]*)${OWN}([^"]*)"`, 'g'), '={`$1${own}$2`}');

module.exports.transform = async ({ src, filename, options, ...rest }) => {
  if (filename.endsWith('.svg')) {
    const code = await toComponent(src, options.platform === 'web' ? browser : phone, { filePath: filename });
    // Kept as a whole: to keep each of its parts would take more code than they have.
    src = `'use no memo';\n${code.includes(OWN) ? withOwnIds(code) : code}`;
  }
  return babel.transform({ src, filename, options, ...rest });
};
