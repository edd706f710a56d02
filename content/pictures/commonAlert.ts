/*
 * Spreads words, grounds, result signs and two effects into one flat list, with one size for each
 * group.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

/**
 * Frames count from 0, so `commonGet1` runs from commonGet1/0.png to commonGet1/11.png.
 */
const frames = (effect: string, width: number, height: number): PictureWish[] =>
  Array.from({ length: 12 }, (_, frame) => ({ skin: `${effect}/${frame}.png`, width, height }));

/** The words above what has been won, and the light around them. */
const pictures: readonly PictureWish[] = [
  ...["ronglianchengong", "gongxihuodei"].map((words) => ({
    skin: `jiesuan/font_${words}.png`,
    width: 320,
    height: 80,
  })),
  ...["bg_dasai_shengli", "bg_dasai_shibai"].map((name) => ({ skin: `common/${name}.png`, width: 560, height: 94 })),
  ...["sheng", "bai"].map((result) => ({ skin: `common/img_qlds_${result}.png`, width: 72, height: 72 })),
  ...frames("commonGet1", 720, 300),
  ...frames("commonReward", 720, 160),
];
export default pictures;
