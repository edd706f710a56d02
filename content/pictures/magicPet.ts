import type { PictureWish } from "../../tools/content/PictureWish";

const WAVES = 8;

/** The water that rises as the spirit pet eats. */
const pictures: readonly PictureWish[] = Array.from({ length: WAVES }, (_, frame) => ({
  skin: `wave/${frame}.png`,
  width: 125,
  height: 140,
}));
export default pictures;
