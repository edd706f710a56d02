import type { PictureWish } from "../../tools/content/PictureWish";

/** The tree as it grows. */
const pictures: readonly PictureWish[] = [1, 2, 3, 4, 5].map((look) => ({
  skin: `qingtongtree/img_tree_${look}.png`,
  width: 600,
  height: 600,
}));
export default pictures;
