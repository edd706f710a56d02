import { dailyCopies } from "../../src/modules/dailyDungeon/dailyCopies";
import type { PictureWish } from "../../tools/content/PictureWish";

/** The ground of each copy's row in the list. */
const pictures: readonly PictureWish[] = [...dailyCopies.keys()].map((mapId) => ({
  skin: `resources/icon/lilian/${mapId}.png`,
  width: 660,
  height: 184,
}));
export default pictures;
