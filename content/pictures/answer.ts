import type { PictureWish } from "../../tools/content/PictureWish";

/** Both sides of the quiz, as they lie there and with the player on them. */
const pictures: readonly PictureWish[] = ["a01", "a02", "b01", "b02"].map((side) => ({
  skin: `jiazudati/img_jzdt_xuanxiang${side}.png`,
  width: 300,
  height: 110,
}));
export default pictures;
