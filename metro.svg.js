// An SVG file is a component: plain <svg> in the browser, react-native-svg on phones.
const { transform: toComponent } = require('@svgr/core');
const { basename } = require('node:path');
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

/** Long lists hold these by the hundred, in their own colours and at any size. */
const isPicture = /assets\/(avatars|coins|ranks|icons\/(health|transaction-))/;
const asPicture = { plugins: ['@svgr/plugin-svgo'], svgoConfig: { plugins: config.svgoConfig.plugins.slice(0, 1) } };

/** The browser makes one picture of a drawing, and paints that wherever it stands: <svg> has it build each part anew. */
function toPicture(drawing, filename) {
  const name = `picture-${basename(filename, '.svg')}`;
  const image = drawing.replaceAll('"', "'").replace(/[%#]/g, encodeURIComponent);
  const rule = `.${name}{flex-shrink:0;background:url("data:image/svg+xml,${image}") 0 0/100% 100%}`;
  return `'use no memo';
document.head.appendChild(document.createElement('style')).textContent = ${JSON.stringify(rule)};
export default ({ width, height }) => <div aria-hidden className="${name}" style={{ width, height }} />;`;
}

module.exports.transform = async ({ src, filename, options, ...rest }) => {
  if (options.platform === 'web' && isPicture.test(filename)) {
    src = toPicture(await toComponent(src, asPicture, { filePath: filename }), filename);
  } else if (filename.endsWith('.svg')) {
    const code = await toComponent(src, options.platform === 'web' ? browser : phone, { filePath: filename });
    // Kept as a whole: to keep each of its parts would take more code than they have.
    src = `'use no memo';\n${code.includes(OWN) ? withOwnIds(code) : code}`;
  }
  return babel.transform({ src, filename, options, ...rest });
};
