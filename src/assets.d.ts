declare module '*.svg' {
  const Drawing: import('react').FC<import('react-native-svg').SvgProps>;
  export default Drawing;
}

declare module '*.png' {
  const source: number;
  export default source;
}

declare module '*.ttf' {
  const source: number;
  export default source;
}

declare module '*.woff2' {
  const source: number;
  export default source;
}
