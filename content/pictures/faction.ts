/*
 * Fills three folders' worth of paths from lists of names and numbers. Qualities 1 to 4 give two
 * pictures apiece, a strip of 170 by 44 and a square of 150.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

const activities = ["jiumenduobao", "jiumenzhenyao", "kaiguanmojin", "jiumenpaidui", "jiumentidu"];
/**
 * These are whole file names without the extension, whereas the activities are only the part after
 * `banner_`.
 */
const emblems = ["icon_xm_long", "icon_xm_feng", "icon_xm_hu", "icon_xm_gui"];

/** What the clan's members do together, the emblems of clans, and the seats of their offices. */
const pictures: readonly PictureWish[] = [
  ...activities.map((key) => ({ skin: `jiumen/banner_${key}.png`, width: 672, height: 150 })),
  ...emblems.map((name) => ({ skin: `faction/${name}.png`, width: 110, height: 110 })),
  ...[1, 2, 3, 4].flatMap((quality) => [
    { skin: `faction/txt_xm_bz${quality}.png`, width: 170, height: 44 },
    { skin: `faction/image_xm_bx${quality}.png`, width: 150, height: 150 },
  ]),
  ...["futidu", "menzhu"].map((name) => ({ skin: `jiumen/img_jiumen_${name}.png`, width: 196, height: 250 })),
];
export default pictures;
