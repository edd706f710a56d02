/*
 * Spreads seven groups of pictures into one flat list, with one size for each group. Steps run
 * from 1 to 6, sides and states from 1 to 2, and the number closes the file name, as in
 * img_jmls_jisha6.png; a further step needs only a further number in its array.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

/** Streaks, captures of both sides, stages, what news begin with, and the guild's skills. */
const pictures: readonly PictureWish[] = [
  ...[1, 2, 3, 4, 5, 6].map((step) => ({ skin: `jiazuliansai/img_jmls_jisha${step}.png`, width: 320, height: 120 })),
  ...[1, 2].map((side) => ({ skin: `jiazuliansai/img_jmls_zhanling${side}.png`, width: 460, height: 84 })),
  ...[1, 2].map((state) => ({ skin: `jiazuliansai/img_jmls_saishi${state}.png`, width: 136, height: 76 })),
  ...["icon_kill", "icon_jzls_laba"].map((name) => ({ skin: `jiazuliansai/${name}.png`, width: 30, height: 30 })),
  { skin: "jiazuliansai/img_jzls_kong.png", width: 90, height: 90 },
  ...["sheng", "bai"].map((name) => ({ skin: `common/img_qlds_${name}.png`, width: 60, height: 60 })),
  ...["pojun", "tiebi", "huichun"].map((name) => ({
    skin: `resources/icon/effect/${name}.png`,
    width: 80,
    height: 80,
  })),
];
export default pictures;
