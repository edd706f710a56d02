/*
 * Asks for one card of 140 by 204 per collectible and puts its shape into the path.
 */
import type { PictureWish } from "../../tools/content/PictureWish";
import { collectibles } from "../collectibles";

/** The cards of the collectibles. */
const pictures: readonly PictureWish[] = collectibles.map(({ shape }) => ({
  skin: `assets/icon/skin/collection_${shape}.png`,
  width: 140,
  height: 204,
}));
export default pictures;
