/*
 * Takes the stage pictures from the keys of `stageNames`, so a stage added there also asks for its
 * picture.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

/** The stages of cultivation. */
export const stageNames: Readonly<Record<string, string>> = { 1: "引气", 2: "凝神", 3: "化境" };

/**
 * Integer-like keys come out as strings in ascending order, which gives 1.png, 2.png and 3.png.
 */
const pictures: readonly PictureWish[] = [
  ...Object.keys(stageNames).map((stage) => ({ skin: `assets/icon/ui/lilian/${stage}.png`, width: 260, height: 120 })),
  { skin: "exercise/num_lilian_chong.png", width: 600, height: 64 },
  { skin: "exercise/zs_lilian_1.png", width: 44, height: 44 },
  ...[35, 36].map((name) => ({ skin: `common/btn_tonyong_${name}.png`, width: 132, height: 62 })),
  { skin: "common/txt_commmon_wdc.png", width: 130, height: 76 },
];
export default pictures;
