/*
 * Derives jewel icons, large pictures with their titles and the frames of a shine from two
 * constants, then adds a few fixed names.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

const JEWELS = [1, 2, 3, 4, 5, 6];
const FRAMES = 12;

/**
 * The name `guixi` stands before jie1 to jie6, so seven names give a picture and a title each, 14
 * in all.
 */
const pictures: readonly PictureWish[] = [
  ...JEWELS.map((kind) => ({ skin: `guixi/icon_guixi_jie${kind}.png`, width: 76, height: 76 })),
  ...["guixi", ...JEWELS.map((kind) => `jie${kind}`)].flatMap((name) => [
    { skin: `guixi/img_guixi_${name}.png`, width: 600, height: 290 },
    { skin: `guixi/font_guixi_${name}.png`, width: 320, height: 62 },
  ]),
  ...Array.from({ length: FRAMES }, (_, frame) => ({ skin: `jewelShine/${frame}.png`, width: 200, height: 200 })),
  ...["longhunxiexia", "huanxing"].map((name) => ({ skin: `guixi/img_guixi_${name}.png`, width: 180, height: 60 })),
  ...[240, 24010, 24020, 24030].map((funcId) => ({
    skin: `faxiang/img_faxiang_${funcId}.png`,
    width: 300,
    height: 220,
  })),
];
export default pictures;
