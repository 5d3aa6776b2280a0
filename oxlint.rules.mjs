import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const read = file => readFileSync(join(import.meta.dirname, 'src', file), 'utf8');

// What a component draws must come through hooks: React Compiler keeps the first answer of a plain getter for good.

/** Functions that answer something else later, and what components take in their place. */
const getters = [
  {
    module: '@/utils/dates',
    names: /^(?!dateDiff|getDateObject|timeFormatter)/, // those depend on nothing but their arguments
    instead: 'useDates, useDateFromNow, useCountdown or useHasPassed',
  },
  { module: '@/utils/clock', names: /./, instead: 'useCountdown or useHasPassed' },
  { module: '@/providers/RankProvider/ranks', names: /^isMintBonusLive$/, instead: 'useHasPassed' },
];

const isComponentOrHook = name => /^(use)?[A-Z]/.test(name ?? '');

/** Functions that are called at once, where they stand. */
const runsAtOnce = ({ type, callee }) =>
  type === 'CallExpression' &&
  callee.type === 'MemberExpression' &&
  /^(map|flatMap|filter|find|findLast|some|every|reduce|forEach|join|toSorted)$/.test(callee.property.name);

/** The component or hook around a call, and the helper inside it that makes the call, if it isn't made at once. */
function placeOf(node) {
  let helper;
  for (let at = node.parent; at; at = at.parent) {
    if (!/Function/.test(at.type) || runsAtOnce(at.parent)) continue;
    const name = at.id?.name ?? (at.parent.type === 'VariableDeclarator' ? at.parent.id.name : undefined);
    if (isComponentOrHook(name)) return { drawer: at, name, helper };
    if (!name || helper) return undefined;
    helper = name;
  }
}

const noPlainGetters = {
  create(context) {
    const imported = new Map();
    /** What helpers take, and which helpers are called while their component draws. */
    const taken = [];
    const called = new Map();
    const insteadOf = ({ type, name, object, property }) => {
      if (type !== 'MemberExpression') return imported.get(name);
      if (object.name === 'i18n' && property.name === 't') return 'useTexts';
      return property.name === 'isFocused' ? 'useOnFocus' : undefined;
    };
    return {
      ImportDeclaration({ source, specifiers }) {
        const { names, instead } = getters.find(({ module }) => module === source.value) ?? {};
        for (const { local } of specifiers) if (names?.test(local.name)) imported.set(local.name, instead);
      },
      CallExpression(node) {
        const place = placeOf(node);
        if (!place) return;
        const { callee } = node;
        const instead = insteadOf(callee);
        if (instead) taken.push({ ...place, node, instead });
        if (callee.name && !place.helper)
          called.set(place.drawer, (called.get(place.drawer) ?? new Set()).add(callee.name));
      },
      'Program:exit'() {
        for (const { drawer, name, helper, node, instead } of taken) {
          if (helper && !called.get(drawer)?.has(helper)) continue;
          context.report({ node, message: `${name} would keep the first answer: take it from ${instead}.` });
        }
      },
    };
  },
};

/** The routes that the families draw which `RootNavigator` knows. */
function findDrawnRoutes() {
  const families = read('RootNavigator.tsx').matchAll(/'@\/(screens\/\w+\/group)'/g);
  const groups = [...families].map(([, group]) => read(`${group}.tsx`)).join('');
  return new Set([...groups.matchAll(/\[ROUTES\.(\w+)\]/g)].map(([, route]) => route));
}

const noUndrawnRoutes = {
  create(context) {
    const drawn = findDrawnRoutes();
    return {
      'VariableDeclarator[id.name="ROUTES"] > TSAsExpression > ObjectExpression > Property'({ key }) {
        if (drawn.has(key.name)) return;
        const message = "No family's group.tsx lists this route, or RootNavigator lacks the family.";
        context.report({ node: key, message });
      },
    };
  },
};

/** The names under which the screens say where a purchase shows. */
function findHoldings() {
  const files = readdirSync(join(import.meta.dirname, 'src/screens'), { recursive: true });
  const sources = files.filter(file => /(?<!\.test)\.tsx?$/.test(file)).map(file => read(join('screens', file)));
  return sources.flatMap(source => [...source.matchAll(/\bdefineHoldings\(\s*'(.+?)'/g)].map(([, name]) => name));
}

/** After a restart, a purchase is looked for under its name, before anything is drawn. */
const noLostHoldings = {
  create: context => ({
    'CallExpression[callee.name="defineHoldings"]'(node) {
      const [name] = node.arguments;
      if (name.type !== 'Literal') return;
      const isInside = context.sourceCode.getAncestors(node).some(({ type }) => /Function/.test(type));
      if (isInside) context.report({ node, message: 'Define holdings outside of any function.' });
      const isShared = findHoldings().filter(other => other === name.value).length > 1;
      if (isShared) context.report({ node: name, message: 'Other holdings have this name.' });
    },
  }),
};

export default {
  meta: { name: 'game' },
  rules: {
    'no-plain-getters': noPlainGetters,
    'no-undrawn-routes': noUndrawnRoutes,
    'no-lost-holdings': noLostHoldings,
  },
};
