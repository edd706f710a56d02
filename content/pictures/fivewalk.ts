/*
 * Gathers signs, grounds and effects through two helpers that differ in where they start counting.
 * `frames` numbers from 0 for effects, and `each` from 1 for elements, so swapping them would
 * shift the file names.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

const FRAMES = 12;
const frames = (effect: string, width: number, height: number): PictureWish[] =>
  Array.from({ length: FRAMES }, (_, frame) => ({ skin: `${effect}/${frame}.png`, width, height }));
/**
 * The callback receives i + 1, so a count of 5 gives icon_1.png to icon_5.png and never a zero.
 */
const each = (count: number, skin: (i: number) => string, width: number, height: number): PictureWish[] =>
  Array.from({ length: count }, (_, i) => ({ skin: skin(i + 1), width, height }));

/**
 * These spellings, capitals included, become part of the effect's folder, as in
 * WuJueFireGreen/0.png. Five colours of twelve frames make 60 pictures.
 */
const FIRES = ["Green", "Red", "Orange", "Yellow", "Blue"];

/** The realm of the five elements: signs and grounds by element or place, and the lights of its seals. */
const pictures: readonly PictureWish[] = [
  ...each(5, (i) => `wuxinghuanjing/icon_${i}.png`, 80, 80),
  ...each(5, (i) => `wuxingyangcheng/img_wxyc_zhenyan0${i}.png`, 140, 140),
  ...each(5, (i) => `resources/icon/skill/wuxing_${i}.png`, 96, 96),
  ...["diyiming", "dierming", "disanming", "disiming"].map((place) => ({
    skin: `wuxinghuanjing/floor_wxhj_${place}.png`,
    width: 620,
    height: 132,
  })),
  ...["feng", "lin", "huo", "shan"].map((sign) => ({
    skin: `wuxinghuanjing/icon_wxhj_${sign}.png`,
    width: 84,
    height: 84,
  })),
  ...FIRES.flatMap((colour) => frames(`WuJueFire${colour}`, 160, 190)),
  ...frames("bigkuangbao", 640, 220),
  ...frames("bigxunruo", 640, 220),
  ...frames("WuJuefeng", 360, 300),
  ...frames("WuJuejie", 360, 300),
  ...frames("WuJueUp", 120, 240),
];
export default pictures;
