/** A view as React Native's renderer draws it. */
export type Node = { tag: number; name: string; props: Props; handle: unknown; children: Node[] };
export type Props = { text?: string; placeholder?: string; accessibilityLabel?: string } & Record<string, unknown>;

/** Where a view lies in the window. */
export type Box = { x: number; y: number; width: number; height: number };
/** The places of the views, by their tags. */
export type Places = { get: (tag: number) => Box | undefined };

export const isText = ({ name }: Node) => /^(Paragraph|RCTText)$/.test(name);
export const isField = ({ name }: Node) => /TextInput/.test(name);
export const isPicture = ({ name }: Node) => name.startsWith('RNSVGSvgView');
/** Lies over all others, in a window of its own. */
export const isLayer = ({ name }: Node) => /ModalHostView|FullWindowOverlay|RNSModalScreen/.test(name);

export const textOf = ({ name, props, children }: Node): string =>
  /RawText$/.test(name) ? props.text! : children.map(textOf).join('');

/** Views that have a place of their own: those in a text or a picture have none. */
export const innerOf = (node: Node) => (isText(node) || isField(node) || isPicture(node) ? [] : node.children);

/** What a view says at all, by its names. */
export const told = (values: object) =>
  Object.entries(values).filter(([, value]) => value !== undefined && value !== null) as [string, unknown][];
