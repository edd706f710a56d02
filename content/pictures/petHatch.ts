/*
 * Lists two wide pictures, two small icons and the frames of one effect, seventeen entries in all.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

/**
 * Frames count from 0, so 13 gives eggBreak/0.png to eggBreak/12.png.
 */
const FRAMES = 13;

/** The egg as it breaks, and the words above it. */
const pictures: readonly PictureWish[] = [
  ...["img_fh_ditu", "font_fuhua_fuhawangcheng"].map((name) => ({
    skin: `fuhua/${name}.png`,
    width: 400,
    height: 100,
  })),
  ...["icon_liang", "icon_you"].map((name) => ({ skin: `pet/${name}.png`, width: 40, height: 40 })),
  ...Array.from({ length: FRAMES }, (_, frame) => ({ skin: `eggBreak/${frame}.png`, width: 400, height: 460 })),
];
export default pictures;
