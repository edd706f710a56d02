/*
 * Lists eight icons for types 0 to 7 and fifteen frames of an effect, numbered 0 to 14.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

const pictures: readonly PictureWish[] = [
  ...Array.from({ length: 8 }, (_, type) => ({
    skin: `gold_body/icon_jinshen_${type}.png`,
    width: 112,
    height: 112,
  })),
  ...Array.from({ length: 15 }, (_, frame) => ({ skin: `QlsxTips/${frame}.png`, width: 120, height: 120 })),
];
export default pictures;
