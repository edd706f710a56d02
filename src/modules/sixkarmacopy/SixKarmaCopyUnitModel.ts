import { ModulesUtil } from "../common/ModulesUtil";
import { NpcCfg } from "../config/NpcCfg";
import type { Unit } from "../config/SceneCopySixKarmaCfg";
import { DungeonModel } from "../dungeon/DungeonModel";
import { GATHERED, LOCAL_MAP } from "./places";
import { SixKarmaCopyModel } from "./SixKarmaCopyModel";

/** Who of the six paths lives, and when the others come back. */
export class SixKarmaCopyUnitModel {
  static get instance(): SixKarmaCopyUnitModel {
    return ModulesUtil.getInstance(SixKarmaCopyUnitModel);
  }

  getBossStatus(mapId: number, { occ, objType }: Unit): readonly [isDead: boolean, revives: number, life: number] {
    if (mapId === LOCAL_MAP) return SixKarmaCopyModel.instance.getLocalBossStatus(occ);
    const { bosses } = DungeonModel.instance;
    const row =
      objType === GATHERED
        ? bosses.getCollectInfoByFuncType(mapId, NpcCfg.instance.getCfgById(occ)?.funcId ?? 0)
        : bosses.getBossInfoById(occ);
    const [isDead, life, revives] = row?.[2] ?? [false, 1, 0];
    return isDead ? [true, revives, life] : [false, 0, 1];
  }
}
