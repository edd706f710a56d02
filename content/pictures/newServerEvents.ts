import type { PictureWish } from "../../tools/content/PictureWish";

/** A layout names the first one. */
const pictures: readonly PictureWish[] = [2, 3, 4, 5, 6].map((eyes) => ({
  skin: `kuanghuan/dice_${eyes}.png`,
  width: 120,
  height: 120,
}));
export default pictures;
