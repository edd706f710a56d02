import { skinFuncIdList } from "../../src/modules/activityBossCity/places";
import { cities } from "../../src/modules/bosscity/places";
import type { PictureWish } from "../../tools/content/PictureWish";

/** The lords of the cities whose tasks count, and the systems whose skins do. */
const pictures: readonly PictureWish[] = [
  ...cities.map(({ mapId }) => ({ skin: `pomoshilian/boss_${mapId}.png`, width: 140, height: 106 })),
  ...skinFuncIdList.map(({ icon }) => ({ skin: icon, width: 72, height: 72 })),
];
export default pictures;
