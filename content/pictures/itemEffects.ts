import type { PictureWish } from "../../tools/content/PictureWish";

/** The effect of precious items. */
export const PRECIOUS = 101;

const FRAMES = 12;

const frames = (effect: string, width: number, height: number): PictureWish[] =>
  Array.from({ length: FRAMES }, (_, frame) => ({ skin: `${effect}/${frame}.png`, width, height }));

/** Effects around item slots: the light of what is precious, and what smelting does to equipment. */
const pictures: readonly PictureWish[] = [
  ...frames(`ef${PRECIOUS}`, 180, 180),
  ...frames("equipBoom", 360, 386),
  ...frames("equipDrop", 240, 400),
];
export default pictures;
