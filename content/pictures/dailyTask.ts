/*
 * Builds four icons of 86 by 86 from the names of ways, and two of 40 by 40 numbered 0 and 1.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

const pictures: readonly PictureWish[] = [
  ...["chuangguan", "yangcheng", "qianghua", "fumo"].map((way) => ({
    skin: `resources/icon/getexp/${way}.png`,
    width: 86,
    height: 86,
  })),
  ...[0, 1].map((kind) => ({ skin: `exercise/img_leixing_${kind}.png`, width: 40, height: 40 })),
];
export default pictures;
