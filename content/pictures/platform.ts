/*
 * Lists five pictures of one folder through a helper that adds path and ending.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

/**
 * Needs an arrow around it inside map, which would otherwise pass the index as width.
 */
const icon = (name: string, width: number, height: number): PictureWish => ({
  skin: `resources/icon/wxquan/${name}.png`,
  width,
  height,
});

const pictures: readonly PictureWish[] = [
  icon("bg_quanzi", 660, 200),
  ...["head_gonglue", "head_zudui"].map((name) => icon(name, 100, 100)),
  ...["bg_huati1", "bg_huati2"].map((name) => icon(name, 660, 180)),
];

export default pictures;
