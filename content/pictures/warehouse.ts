/*
 * Lists three fixed pictures and two states of a button, and derives the rest from the shared
 * lists of shelves, skins, suits and collectibles. Shelves and suits count by place, so their
 * order decides which picture belongs to which. A suit takes two icon numbers, suitIcon(place) and
 * the next one.
 */
import type { PictureWish } from "../../tools/content/PictureWish";
import { SHELVES, suitIcon, suits } from "../appearanceSets";
import { collectibles } from "../collectibles";
import { skins } from "../skins";

/**
 * One number gives a square, as height falls back to width: size(100) is 100 by 100.
 */
const size = (width: number, height = width) => ({ width, height });

/** The halls, shelves and cards of the sets of appearances. */
const pictures: readonly PictureWish[] = [
  { skin: "elevenWarehouse/bg_diancang.jpg", ...size(720, 1280), alone: true },
  { skin: "elevenWarehouse/bg_yigui.jpg", ...size(720, 1280), alone: true },
  { skin: "elevenWarehouse/img_weijihuo.png", ...size(140, 80) },
  ...SHELVES.map((_, i) => ({ skin: `elevenWarehouse/img_gui_${i + 1}.png`, ...size(200, 96) })),
  ...["", "xz"].map((state) => ({ skin: `equip_suit/btn_syc_xingji${state}.png`, ...size(100) })),
  ...(["mount", "skyeye", "tattoo"] as const).flatMap((kind) =>
    skins[kind].map(({ shape }) => ({ skin: `resources/icon/card/${kind}_${shape}.png`, ...size(140, 204) })),
  ),
  ...suits.flatMap((_, place) =>
    [suitIcon(place), suitIcon(place) + 1].map((icon) => ({ skin: `resources/icon/item/${icon}.png`, ...size(100) })),
  ),
  ...collectibles.map(({ shape }) => ({
    skin: `resources/icon/collection/collection_${shape}.png`,
    ...size(160, 220),
  })),
];
export default pictures;
