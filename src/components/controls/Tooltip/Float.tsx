import type { ReactNode } from 'react';

export type FloatProps = { onClose: () => void; children: ReactNode };

export { ModalFloat as Float } from './ModalFloat';
