import type { PictureWish } from "../../tools/content/PictureWish";

/** The entries at the right edge of the main screen, by their functions. */
const pictures: readonly PictureWish[] = [60, 341, 61, 119, 148, 158].map((funcId) => ({
  skin: `left_top/rightbottom_icon_${funcId}.png`,
  width: 80,
  height: 80,
}));
export default pictures;
