declare module '*.svg' {
  const Drawing: import('react').FC<{
    width?: number | string;
    height?: number | string;
    /** Tints what the file draws in `currentColor`. */
    color?: import('react-native').ColorValue;
    preserveAspectRatio?: string;
  }>;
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
