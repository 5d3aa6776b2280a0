import { Asset } from 'expo-asset';
import type { CameraView } from 'expo-camera';
import { type ComponentProps, type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { QrCameraProps } from './qrCamera';

export const hasCamera = async (): Promise<boolean> => {
  const devices = await navigator.mediaDevices?.enumerateDevices();
  return devices?.some(({ kind }) => kind === 'videoinput') ?? false;
};

/** The browser asks by itself, once the camera starts. */
export const askForCamera = async (): Promise<boolean> => true;

/** Browsers that can't read codes by themselves get a reader from this build, not from a public address. */
async function prepareReader() {
  if ('BarcodeDetector' in globalThis) return;
  const [{ prepareZXingModule }, { default: reader }] = await Promise.all([
    import('barcode-detector'),
    import('zxing-wasm/reader/zxing_reader.wasm'),
  ]);
  prepareZXingModule({ overrides: { locateFile: () => Asset.fromModule(reader).uri } });
}

async function loadView() {
  const [{ CameraView }] = await Promise.all([import('expo-camera'), prepareReader()]);
  return CameraView;
}

export function QrCamera({ onScanned, onRefused }: QrCameraProps) {
  const [View, setView] = useState<ComponentType<ComponentProps<typeof CameraView>>>();

  const refuse = useEffectEvent(onRefused);
  useEffect(() => {
    loadView().then(
      view => setView(() => view),
      failure => {
        Console.error('[QrCamera]', failure);
        refuse();
      },
    );
  }, []);

  if (!View) return null;
  return (
    <View
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={onScanned && (({ data }) => onScanned(data))}
      onMountError={onRefused}
      style={StyleSheet.absoluteFill}
    />
  );
}

({}) as typeof import('./qrCamera.web') satisfies typeof import('./qrCamera');
