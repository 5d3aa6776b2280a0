import { loadYoga, type Node as Sheet, type Yoga } from 'yoga-layout/load';
import type { Look } from './answers';
import { measureText, runsOf } from './letters';
import { type Box, innerOf, isField, isLayer, isText, type Node, type Places } from './views';

export type LayOut = (nodes: Node[]) => Places;
type Styles = Record<string, number | string | boolean | undefined>;

const PIXELS = 3; // in a point
const sides = ['', 'Horizontal', 'Vertical', 'Left', 'Top', 'Right', 'Bottom', 'Start', 'End'];
/** What styles tell by a word, and how the names of Yoga's constants for it begin. */
const words: Record<string, string> = {
  alignContent: 'ALIGN',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  display: 'DISPLAY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
  positionType: 'POSITION_TYPE',
};

/** Tells Yoga of a style in its own way; it overlooks colours and the like. */
function styleSetter(yoga: Yoga) {
  const constants = yoga as unknown as Record<string, number>;
  const atEdges: Record<string, (sheet: Sheet, value: never) => void> = {};
  for (const side of sides) {
    const edge = constants[`EDGE_${side.toUpperCase() || 'ALL'}`]!;
    atEdges[`margin${side}`] = (sheet, value) => sheet.setMargin(edge, value);
    atEdges[`padding${side}`] = (sheet, value) => sheet.setPadding(edge, value);
    atEdges[`border${side}Width`] = (sheet, value) => sheet.setBorder(edge, value);
    atEdges[side.toLowerCase() || 'inset'] = (sheet, value) => sheet.setPosition(edge, value);
  }
  for (const [gutter, name] of ['columnGap', 'rowGap', 'gap'].entries())
    atEdges[name] = (sheet, value) => void sheet.setGap(gutter, value);

  return function set(sheet: Sheet, name: string, value: unknown): void {
    if (name === 'position') return set(sheet, 'positionType', value);
    if (atEdges[name]) return atEdges[name](sheet, value as never);
    const constant = `${words[name]}_${String(value).toUpperCase().replace('-', '_')}`;
    const setter = `set${name.charAt(0).toUpperCase()}${name.slice(1)}` as 'setWidth';
    sheet[setter]?.((words[name] ? (constants[constant] ?? 0) : value) as never);
  };
}

/** Lays out the views as phones do, and answers their places. */
export async function openLayout({ width, height, top, bottom, letters }: Look): Promise<LayOut> {
  // The phones' own engine lacks it, should this run there: then all views lie in the same place.
  if (!globalThis.WebAssembly) return () => ({ get: () => ({ x: 0, y: 100, width, height: 400 }) });

  // Yoga would read its own code with it, and Node's side of it break off when this process becomes a phone.
  Reflect.deleteProperty(globalThis, 'fetch');
  const yoga = await loadYoga();
  const setStyle = styleSetter(yoga);
  const config = yoga.Config.create();
  config.setErrata(yoga.ERRATA_ALL); // as React Native does
  config.setPointScaleFactor(PIXELS);

  /** Where a layer begins: above an iPhone's sheet, the screen below stays in sight. */
  const edgeOf = ({ name }: Node) => (name === 'RNSModalScreen' ? top + 10 : 0);

  function stylesOf(node: Node): Styles {
    const { edges, ...styles } = node.props as Styles & { edges?: Styles };
    if (isLayer(node)) return { position: 'absolute', width, height: height - edgeOf(node) };
    if (node.name === 'RNCSafeAreaView')
      for (const [side, inset] of Object.entries({ Top: top, Bottom: bottom })) {
        const own = Number(styles[`padding${side}`] ?? styles.paddingVertical ?? styles.padding ?? 0);
        if (edges?.[side.toLowerCase()] !== 'off') styles[`padding${side}`] = own + inset;
      }
    return styles;
  }

  function build(node: Node): Sheet {
    const sheet = yoga.Node.create(config);
    const styles = stylesOf(node);
    for (const [name, value] of Object.entries(styles))
      if (typeof value === 'number' || typeof value === 'string') setStyle(sheet, name, value);
    if (isText(node) || isField(node)) {
      const runs = runsOf(node, letters);
      const lines = isField(node) ? 1 : Number(styles.numberOfLines) || Infinity;
      sheet.setMeasureFunc((room, mode) =>
        measureText(runs, mode === yoga.MEASURE_MODE_UNDEFINED ? Infinity : room, lines),
      );
    } else for (const [index, child] of innerOf(node).entries()) sheet.insertChild(build(child), index);
    return sheet;
  }

  return nodes => {
    const places = new Map<number, Box>();
    const place = (node: Node, sheet: Sheet, around: { x: number; y: number }) => {
      const { left, top: down, ...size } = sheet.getComputedLayout();
      const corner = isLayer(node) ? { x: 0, y: edgeOf(node) } : { x: around.x + left, y: around.y + down };
      places.set(node.tag, { ...corner, width: size.width, height: size.height });
      for (const [index, child] of innerOf(node).entries()) place(child, sheet.getChild(index), corner);
    };
    for (const node of nodes) {
      const sheet = build(node);
      sheet.calculateLayout(width, height);
      place(node, sheet, { x: 0, y: 0 });
      sheet.freeRecursive();
    }
    return places;
  };
}
