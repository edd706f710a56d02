import type { PictureWish } from "../../tools/content/PictureWish";

/** Boxes of the hunt: closed and open. */
const pictures: readonly PictureWish[] = [0, 1].map((state) => ({
  skin: `resources/icon/jiazu/1_${state}.png`,
  width: 90,
  height: 84,
}));
export default pictures;
