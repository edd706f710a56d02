import type { PictureWish } from "../../tools/content/PictureWish";

/** Sparks that rise around opponents, and the marks of lost duels. */
const pictures: readonly PictureWish[] = [
  ...Array.from({ length: 10 }, (_, frame) => ({ skin: `fighteffect/${frame}.png`, width: 160, height: 240 })),
  { skin: "arena/image_qxjj_f.png", width: 72, height: 72 },
  { skin: "arena/icon_arena_xiajiang.png", width: 24, height: 28 },
];
export default pictures;
