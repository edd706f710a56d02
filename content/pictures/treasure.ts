import type { PictureWish } from "../../tools/content/PictureWish";

/** Each hunt has its ground and what is said of it. */
const pictures: readonly PictureWish[] = [0, 1, 2].flatMap((type) => [
  { skin: `longmaixunbao/bg_lmxb_bg${type}.png`, width: 720, height: 1280 },
  { skin: `longmaixunbao/img_lmxb_guanggaoci${type}.png`, width: 600, height: 70 },
]);
export default pictures;
