import type { PictureWish } from "../../tools/content/PictureWish";

const FRAMES = 12;

/** The light around a record that can be activated. */
const pictures: readonly PictureWish[] = Array.from({ length: FRAMES }, (_, i) => ({
  skin: `whirlpool/${i}.png`,
  width: 200,
  height: 240,
}));
export default pictures;
