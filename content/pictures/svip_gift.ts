/*
 * Lists two effects and four titles, 28 pictures in all. The titles stand in two lists because
 * their names, prefixes and sizes differ.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

/**
 * Both effects share this count, with frames 0 to 11.
 */
const FRAMES = 12;

/** The lights in which packs are shown, and their titles. */
const pictures: readonly PictureWish[] = [
  ...["xuejishow1", "bigxuejishow2"].flatMap((effect) =>
    Array.from({ length: FRAMES }, (_, frame) => ({ skin: `${effect}/${frame}.png`, width: 500, height: 420 })),
  ),
  ...["xiazhidazhe", "xueji"].map((name) => ({ skin: `sviplibao/bt_lxtx_${name}.png`, width: 360, height: 76 })),
  ...["xiazhidazhe", "chongwulibao"].map((name) => ({
    skin: `sviplibao/img_svipgift_${name}.png`,
    width: 400,
    height: 50,
  })),
];
export default pictures;
