/** A picture isn't made, since a part of it can't be had. */
export class IncompletePictureError extends Error {
  override name = 'IncompletePictureError';
  readonly missing: 'picture' | 'font';

  constructor(missing: 'picture' | 'font', cause?: unknown) {
    super(`A ${missing} is missing`, { cause });
    this.missing = missing;
  }
}
