const MEGABYTE = 1024 * 1024;

export const getSizeInBytes = (megabytes: number): number => megabytes * MEGABYTE;
export const getSizeInMb = (bytes: number): string => (bytes / MEGABYTE).toFixed(1);
