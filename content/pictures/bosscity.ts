import type { PictureWish } from "../../tools/content/PictureWish";

/** The crystals of the cities: the usual ones, and those of the dragon. */
const pictures: readonly PictureWish[] = [
  ...[0, 3].map((kind) => ({ skin: `bosscity/icon_bosscity_shuijing${kind}.png`, width: 90, height: 90 })),
  ...[6112, 6113].map((id) => ({ skin: `resources/icon/monster/${id}.png`, width: 180, height: 180 })),
];
export default pictures;
