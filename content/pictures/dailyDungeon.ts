import { dailyCopies } from "../../src/modules/dailyDungeon/dailyCopies";
import type { PictureWish } from "../../tools/content/PictureWish";

/** The ground of each copy's row in the list; those that bring a currency have one of their own. */
const pictures: readonly PictureWish[] = [...dailyCopies.values()].map(({ mapId, material }) => ({
  skin: material ? `resources/icon/lilian/${mapId}.png` : `assets/others/daily_dungeon/${mapId}.png`,
  width: 660,
  height: 184,
}));
export default pictures;
