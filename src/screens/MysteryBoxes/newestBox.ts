/** The highest token that any reading of the boxes has shown: also of a box that was opened at once. */
let newest = 0n;

export function noteBoxes(boxes: bigint[]): bigint[] {
  for (const box of boxes) if (box > newest) newest = box;
  return boxes;
}

/** Tells the boxes that are bought from now on: theirs is higher. */
export async function readNewestBox(readBoxes: () => Promise<bigint[]>): Promise<string> {
  noteBoxes(await readBoxes());
  return String(newest);
}
