/*
 * Lists five single pictures, twelve frames of an effect, five named pictures and one per chapter,
 * 34 in all.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

/**
 * Chapters count from 1, hence i + 1 below: chapter_1.png to chapter_12.png. The DaodouPieces
 * frames run from 0 to 11 and have a count of their own, so more chapters don't add frames.
 */
const CHAPTERS = 12;

/** What the screens of the tomb choose by how far the player has come. */
const pictures: readonly PictureWish[] = [
  { skin: "lanyuan/img_vq_qizhi02.png", width: 84, height: 92 },
  { skin: "lanyuan/img_lanyuan_yitongguan.png", width: 40, height: 40 },
  { skin: "resources/icon/lanyuan/img_zjm_huodexinqiwen.png", width: 100, height: 100 },
  { skin: "lanyuan/img_dt_guanqiamcbg.png", width: 326, height: 68 },
  { skin: "lanyuan/img_dt_guanqiamcbgxz.png", width: 326, height: 68 },
  ...Array.from({ length: 12 }, (_, frame) => ({ skin: `DaodouPieces/${frame}.png`, width: 180, height: 180 })),
  ...["rune", "chest", "crown_icon", "ingots", "key_icon"].map((name) => ({
    skin: `resources/ui/lanyuan/mystic_${name}.png`,
    width: 100,
    height: 100,
  })),
  ...Array.from({ length: CHAPTERS }, (_, i) => ({
    skin: `resources/ui/lanyuan/chapter_${i + 1}.png`,
    width: 326,
    height: 194,
  })),
];
export default pictures;
