/*
 * Lists three full grounds, five square bubbles by grade and one frame. A further wheel or grade
 * needs its name in the matching list, as none is derived.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

/** Grounds and bubbles of the treasure wheels. */
const pictures: readonly PictureWish[] = [
  ...["duobao", "liaoyangyuan", "jiuzhou"].map((name) => ({ skin: `rotary/bg_${name}.png`, width: 720, height: 1280 })),
  ...["sr", "ssr", "sssr", "ur", "sp"].map((grade) => ({
    skin: `liaoyangyuan/img_qipao_${grade}.png`,
    width: 140,
    height: 140,
  })),
  { skin: "pay_plate/frame_jzdb_zsk.png", width: 124, height: 124 },
];
export default pictures;
