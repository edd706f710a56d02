import type { PictureWish } from "../../tools/content/PictureWish";

/** The ground of a stage: the next one glows. */
const pictures: readonly PictureWish[] = ["next", "other"].map((kind) => ({
  skin: `big_tower/img_stage_${kind}.png`,
  width: 664,
  height: 164,
}));
export default pictures;
