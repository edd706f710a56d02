/*
 * Joins cards made from the records of partners and pets with fixed lists of icons, grounds and
 * effect frames. Adding a companion to those records is enough to ask for its card here.
 */
import type { PictureWish } from "../../tools/content/PictureWish";
import { partners, pets } from "../companions";

const FRAMES = 12;
/** On the cards of sets. */
const CARD = { width: 140, height: 204 };

/**
 * Frames are numbered from 0, so `egg` runs from egg/0.png to egg/11.png.
 */
const frames = (effect: string, width: number, height: number): PictureWish[] =>
  Array.from({ length: FRAMES }, (_, frame) => ({ skin: `${effect}/${frame}.png`, width, height }));

/**
 * Partners and pets share one folder and prefix for their cards, so an id found in both lists
 * would ask for the same path twice.
 */
const pictures: readonly PictureWish[] = [
  ...[...partners, ...pets].map(({ id }) => ({ skin: `resources/icon/card/companion_${id}.png`, ...CARD })),
  // The entry to the pets while their egg lies there.
  ...["icon_fh_dan0", "icon_zjm_chongwu"].map((name) => ({ skin: `bottom/${name}.png`, width: 72, height: 72 })),
  ...frames("egg", 120, 120),
  ...["partner/bg_partner.jpg", "pet/bg_pet.jpg"].map((skin) => ({ skin, width: 720, height: 1280, alone: true })),
  // Level-ups that count twice.
  ...["partner", "pet"].flatMap((kind) => [
    { skin: `${kind}/font_${kind}_baoji2.png`, width: 110, height: 52 },
    { skin: `${kind}/font_${kind}_baoji5.png`, width: 110, height: 52 },
  ]),
  { skin: "common/icon_zuoqi_dastar.png", width: 46, height: 46 },
  { skin: "common/img_juexing_yueliang.png", width: 46, height: 46 },
  ...frames("selectRect1", 190, 250),
  ...[1, 2, 3, 4, 5, 6, 7].map((quality) => ({
    skin: `resources/ui/ride/quality${quality}.png`,
    width: 156,
    height: 216,
  })),
];
export default pictures;
