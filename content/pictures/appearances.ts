/*
 * Builds one flat list of wishes, part of it derived from the table of skins, so a skin added
 * there brings its card and both sizes of its icon along. Weapon, outfit and back skins get a
 * second card ending in _female. Cards are named by kind and shape but icons by SKIN_ICONS + id,
 * so two skins of one kind with the same shape would ask for the same card twice.
 */
import type { PictureWish } from "../../tools/content/PictureWish";
import { SKIN_ICONS, skins } from "../skins";

/**
 * Frames count from 0: barLight with a count of 10 gives barLight/0.png to barLight/9.png.
 */
const frames = (effect: string, count: number, width: number, height: number): PictureWish[] =>
  Array.from({ length: count }, (_, frame) => ({ skin: `${effect}/${frame}.png`, width, height }));

/** The pages of the appearance systems, the cards of their skins, and the effects of growing. */
const pictures: readonly PictureWish[] = [
  { skin: "ride/img_shiyongzhong.png", width: 74, height: 32 },
  ...["ride", "magicweapon", "outfit", "back", "skyeye", "tattoo", "collection"].map((system) => ({
    skin: `ride/bg_${system}.jpg`,
    width: 720,
    height: 1280,
  })),
  ...[1, 2, 3, 4, 5, 6, 7].map((quality) => ({ skin: `ride/img_guanghuan_${quality}.png`, width: 460, height: 460 })),
  ...Object.entries(skins).flatMap(([kind, list]) =>
    list.flatMap(({ id, shape }) => [
      { skin: `assets/icon/skin/${kind}_${shape}.png`, width: 140, height: 204 },
      ...(["weapon", "outfit", "back"].includes(kind)
        ? [{ skin: `assets/icon/skin/${kind}_${shape}_female.png`, width: 140, height: 204 }]
        : []),
      { skin: `resources/icon/item/${SKIN_ICONS + id}.png`, width: 100, height: 100 },
      { skin: `resources/icon/item/${SKIN_ICONS + id}_s.png`, width: 50, height: 50 },
    ]),
  ),
  ...frames("barLight", 10, 160, 60),
  ...frames("starIn", 10, 212, 172),
  ...frames("activeCircle", 19, 262, 258),
  ...frames("activeCircle2", 19, 180, 180),
  ...frames("critEffect", 9, 400, 170),
  ...frames("critEffect2", 9, 400, 170),
];
export default pictures;
