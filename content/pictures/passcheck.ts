import { battlePasses } from "../../src/modules/passcheck/battlePasses";
import type { PictureWish } from "../../tools/content/PictureWish";

/** The passes' banners, and the fire around the button that unlocks their tokens. */
const pictures: readonly PictureWish[] = [
  ...battlePasses.map(({ id }) => ({ skin: `passcheck/banner_${id}.jpg`, width: 660, height: 170, alone: true })),
  { skin: "marriageToken/bg_feisheng.jpg", width: 720, height: 1280, alone: true },
  { skin: "marriageToken/img_feisheng.jpg", width: 560, height: 320, alone: true },
  ...Array.from({ length: 16 }, (_, frame) => ({ skin: `battlecom/${frame}.png`, width: 320, height: 230 })),
];

export default pictures;
