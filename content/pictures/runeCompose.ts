/*
 * Lists the pictures for forging runes and taking them apart. The two for success take their paths
 * from the game's own constants, so a path changed there is followed here.
 */
import { FORGED, TAKEN_APART } from "../../src/modules/runeCompose/successPictures";
import type { PictureWish } from "../../tools/content/PictureWish";

/**
 * The colours are mapped twice because the sizes differ: buttons are 190 by 41, the others 176 by
 * 32.
 */
const pictures: readonly PictureWish[] = [
  ...[FORGED, TAKEN_APART].map((skin) => ({ skin, width: 400, height: 100 })),
  ...["huang", "lv"].map((colour) => ({ skin: `fuwen/btn_fuwen_${colour}.png`, width: 190, height: 41 })),
  ...["huang", "lv"].map((colour) => ({ skin: `fuwen/img_fuwen_${colour}.png`, width: 176, height: 32 })),
  { skin: "common/bg_bg_hecheng.png", width: 480, height: 860 },
  { skin: "fuwen/bg_fuwen_fenjie.png", width: 480, height: 860 },
  ...["fj", "zl"].map((name) => ({ skin: `fuwen/btn_fuwen_${name}_1.png`, width: 92, height: 92 })),
];
export default pictures;
