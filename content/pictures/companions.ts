import type { PictureWish } from "../../tools/content/PictureWish";

const FRAMES = 12;

/** The entry to the pets while their egg lies there. */
const pictures: readonly PictureWish[] = [
  ...["icon_fh_dan0", "icon_zjm_chongwu"].map((name) => ({ skin: `bottom/${name}.png`, width: 72, height: 72 })),
  ...Array.from({ length: FRAMES }, (_, frame) => ({ skin: `egg/${frame}.png`, width: 120, height: 120 })),
];
export default pictures;
