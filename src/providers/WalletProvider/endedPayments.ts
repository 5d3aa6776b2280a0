import { lateNews } from '@/providers/loaders/lateNews';

/** A payment has ended: for whatever shows what it may have changed. */
export const [noteEndedPayment, useOnEndedPayment] = lateNews();
