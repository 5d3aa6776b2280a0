// What a component draws must come through hooks: React Compiler keeps the first answer of a plain getter for good.

/** Modules whose functions answer something else later, and what components take in their place. */
const getters = {
  '@/utils/dates': 'useDates, useDateFromNow, useCountdown or useHasPassed',
  '@/utils/clock': 'useCountdown or useHasPassed',
};
/** Of these, what depends on nothing but its arguments. */
const pure = /^(dateDiff|getDateObject|timeFormatter)/;

const isComponentOrHook = name => /^(use)?[A-Z]/.test(name ?? '');

/** Functions that are called at once, where they stand. */
const runsAtOnce = ({ type, callee }) =>
  type === 'CallExpression' &&
  callee.type === 'MemberExpression' &&
  /^(map|flatMap|filter|find|findLast|some|every|reduce|forEach|join|toSorted)$/.test(callee.property.name);

/** The name of the component or hook that makes a call while it draws. */
function drawnBy(node) {
  for (let at = node.parent; at; at = at.parent) {
    if (!/Function/.test(at.type)) continue;
    if (runsAtOnce(at.parent)) continue;
    const name = at.id?.name ?? (at.parent.type === 'VariableDeclarator' ? at.parent.id.name : undefined);
    return isComponentOrHook(name) ? name : undefined;
  }
}

const noPlainGetters = {
  create(context) {
    const imported = new Map();
    const refuse = (node, instead) => {
      const name = drawnBy(node);
      if (name) context.report({ node, message: `${name} would keep the first answer: take it from ${instead}.` });
    };
    return {
      ImportDeclaration({ source, specifiers }) {
        const instead = getters[source.value];
        for (const { local } of specifiers) if (instead && !pure.test(local.name)) imported.set(local.name, instead);
      },
      CallExpression(node) {
        const { callee } = node;
        const instead = imported.get(callee.name);
        if (instead) refuse(node, instead);
        if (callee.type !== 'MemberExpression') return;
        if (callee.object.name === 'i18n' && callee.property.name === 't') refuse(node, 'useTexts');
        if (callee.property.name === 'isFocused') refuse(node, 'useOnFocus');
      },
    };
  },
};

export default { meta: { name: 'drawing' }, rules: { 'no-plain-getters': noPlainGetters } };
