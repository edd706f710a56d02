import type { PictureWish } from "../../tools/content/PictureWish";

/** The grounds that the pages of the card draw choose from. */
const pictures: readonly PictureWish[] = ["xunfang", "shikong02", "xianding"].map((name) => ({
  skin: `draw/bg_xunfang_${name}.png`,
  width: 720,
  height: 1280,
}));
export default pictures;
