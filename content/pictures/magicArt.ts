/*
 * Builds two pictures of 320 by 80, for branches 1 and 2.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

const pictures: readonly PictureWish[] = [1, 2].map((branch) => ({
  skin: `magic_art/msz_xianshu_${branch}.png`,
  width: 320,
  height: 80,
}));
export default pictures;
