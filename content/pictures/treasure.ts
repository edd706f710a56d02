import type { PictureWish } from "../../tools/content/PictureWish";

/** Hunts with a ground of their own, and what is said of them. */
const pictures: readonly PictureWish[] = [0, 1, 2, 3, 4, 5, 7].flatMap((type) => [
  { skin: `longmaixunbao/bg_lmxb_bg${type}.png`, width: 720, height: 1280 },
  { skin: `longmaixunbao/img_lmxb_guanggaoci${type}.png`, width: 600, height: 70 },
]);
export default pictures;
