/*
 * Builds its answer afresh on each call from the tables, the player's levels and the facts of
 * other modules. A group is made for every kind first, and the filter at the end drops those that
 * are empty or not yet open.
 */
import { bossCityFacts } from "../bosscity/facts";
import { SceneCrossBossCfg, SceneMultiBossCfg } from "../config/bossTables";
import { DataCfg } from "../config/DataCfg";
import { SceneCopyCloudlandCfg } from "../config/SceneCopyCloudlandCfg";
import { CLOUD_DREAM_MAP } from "../dungeon/bossPlaces";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { PlayerModel } from "../player/PlayerModel";
import { sixkarmaFacts } from "../sixkarmacopy/facts";
import { vipFacts } from "../vip/facts";

/** Bosses of one kind that the role may go for by itself. */
export interface BossGroup {
  readonly funcId: number;
  readonly name: string;
  readonly bossIds: readonly number[];
}

/** What is open to the player, each kind with the bosses that he can reach. */
export function bossGroups(): readonly BossGroup[] {
  const { bornLev, eraLevel } = PlayerModel.instance;
  // Despite its name, eraLevel is on the scale of bornLev here: a player at 103 gets rows with 100
  // and 103 but not 200.
  const field = SceneMultiBossCfg.instance.cfgs.filter((row) => row.eraLevel <= bornLev);
  const cross = SceneCrossBossCfg.instance.getCfgByEra(eraLevel);
  // Both conditions must hold, so layers that could be entered only for a price are left out.
  const home = DataCfg.rows("scene_home_boss").filter(
    (row) => row.bornLev <= bornLev && row.vip <= vipFacts.vipLevel(),
  );
  const dream = SceneCopyCloudlandCfg.instance;
  const groups = [
    { funcId: 20, name: "野外首领", bossIds: field.map(({ occ }) => occ) },
    { funcId: 42, name: "首领之家", bossIds: home.map(({ occ }) => occ) },
    { funcId: 41, name: "跨服首领", bossIds: cross ? [cross.occ] : [] },
    {
      funcId: 142,
      name: "云梦秘境",
      bossIds: dream.getOccBy(CLOUD_DREAM_MAP, dream.getLevelByEra(CLOUD_DREAM_MAP, eraLevel)) ?? [],
    },
    { funcId: 93200, name: "六道首领", bossIds: sixkarmaFacts.bosses() },
    { funcId: 90010, name: "古城首领", bossIds: bossCityFacts.bosses() },
  ];
  // Unmet levels and a missing table row both end as an empty list, so one test covers them.
  return groups.filter(({ funcId, bossIds }) => bossIds.length > 0 && FuncOpenModel.instance.getFuncIsOpen(funcId));
}
