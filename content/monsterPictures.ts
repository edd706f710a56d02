import type { PictureWish } from "../tools/content/PictureWish";
import gates from "./rows/gates";
import monsters from "./rows/monsters";

/** What stands for monsters without a head of their own. */
const USUAL = 310001;

const icons = [...new Set([...monsters.monster_res, ...gates.monster_res].map(({ icon }) => icon || USUAL))];

/** The heads of monsters, and the layers of life of the strongest. */
export const monsterPictures: readonly PictureWish[] = [
  ...icons.map((icon) => ({ skin: `resources/icon/monster/${icon}.png`, width: 72, height: 72 })),
  ...[1, 2, 3, 4].map((n) => ({ skin: `zhujiemian/pro_zhandou_xuetiao${n}.png`, width: 425, height: 22 })),
  ...[6, 7, 8, 9, 10].map((n) => ({ skin: `health_point/dt_guaiwu_${n}.png`, width: 425, height: 22 })),
];
