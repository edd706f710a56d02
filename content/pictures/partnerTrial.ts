/*
 * Lists twenty pictures by crossing five group numbers with a table of four parts, where a part
 * has the same size in each group.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

const GROUPS = [1, 2, 3, 4, 5];

/** The companions of the partner trial, by their groups. */
const pictures: readonly PictureWish[] = GROUPS.flatMap((group) =>
  (
    [
      ["background", 126, 156],
      ["partner", 104, 104],
      ["quality", 110, 34],
      ["quality_line", 126, 156],
    ] as const
  ).map(([part, width, height]) => ({ skin: `resources/icon/lilian/img_${part}_${group}.png`, width, height })),
);
export default pictures;
