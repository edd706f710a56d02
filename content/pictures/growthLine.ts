/*
 * Reads the paths straight from the growth lines and their success pictures, so the wishes follow
 * when those records change. Only the sizes and the frames of `activate` are set here.
 */
import { lines } from "../../src/modules/growthLine/lines";
import { LEVEL_ROSE, STAR_ROSE } from "../../src/modules/growthLine/successPictures";
import type { PictureWish } from "../../tools/content/PictureWish";

const SPARKS = 12;
const all = Object.values(lines);
/**
 * Lines may name the same ground or soul icon, so these lists can hold repeats until a `Set` drops
 * them below.
 */
const grounds = all.flatMap(({ levels, looks, souls }) => [levels, looks, souls].map(({ ground }) => ground));
/**
 * `soulIcon` is a path prefix; the kind 1 to 4 and the extension complete it.
 */
const souls = all.flatMap(({ soulIcon }) => [1, 2, 3, 4].map((kind) => `${soulIcon}${kind}.png`));

/** What the screens of the growth lines put together from the records of the lines. */
const pictures: readonly PictureWish[] = [
  ...[...new Set(grounds)].map((skin) => ({ skin, width: 720, height: 1280, alone: true })),
  ...[...new Set(souls)].map((skin) => ({ skin, width: 146, height: 146 })),
  ...[LEVEL_ROSE, STAR_ROSE].map((skin) => ({ skin, width: 400, height: 100 })),
  ...Array.from({ length: SPARKS }, (_, frame) => ({ skin: `activate/${frame}.png`, width: 260, height: 260 })),
];
export default pictures;
