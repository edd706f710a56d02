import type { PictureWish } from "../../tools/content/PictureWish";

const FRAMES = 10;

/** The boxes of the clan's treasure, and the light when its guard is struck. */
const pictures: readonly PictureWish[] = [
  ...[30010, 30011, 30012].map((id) => ({ skin: `resources/icon/item/${id}.png`, width: 100, height: 100 })),
  ...Array.from({ length: FRAMES }, (_, frame) => ({
    skin: `NineGatesSeizeTreasuresLight/${frame}.png`,
    width: 400,
    height: 400,
  })),
];
export default pictures;
