/*
 * Mixes effects of 12 or 14 frames with numbered boxes, tab grounds and a few named pictures. The
 * frames go through one helper, while the rest are mapped from short lists.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

/**
 * Frames start at 0, but the wishes start at 1, so five wishes of 14 frames run from marry1/0.png
 * to marry5/13.png, 70 pictures in all.
 */
const frames = (effect: string, count: number, width: number, height: number): PictureWish[] =>
  Array.from({ length: count }, (_, frame) => ({ skin: `${effect}/${frame}.png`, width, height }));

/** Effects of couples; those that fill the screen are shown at twice their size. */
const pictures: readonly PictureWish[] = [
  ...frames("jmBackground", 12, 360, 380),
  ...[1, 2, 3, 4, 5].flatMap((wish) => frames(`marry${wish}`, 14, 360, 300)),
  ...["img_qingyuan_ren3", "img_qingyuan_ren4"].map((name) => ({
    skin: `qingyuan/${name}.png`,
    width: 200,
    height: 280,
  })),
  ...frames("fatelight", 12, 146, 180),
  ...[1, 2, 3, 4].map((box) => ({ skin: `qingyuan/icon_qingyuan_baoxiang${box}.png`, width: 100, height: 100 })),
  ...frames("marriageNoticeEffect", 14, 360, 210),
  ...[1, 2, 3, 4].map((ground) => ({ skin: `qingyuan/tab_qingyuan_biaoqian${ground}.png`, width: 140, height: 58 })),
  ...["img_qy_zaixian", "img_qy_lixian"].map((name) => ({ skin: `qingyuan/${name}.png`, width: 60, height: 34 })),
];
export default pictures;
