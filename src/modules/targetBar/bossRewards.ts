/*
 * Maps a scene's type to a function that looks up a boss's rewards in the table for such scenes.
 * Types 3, 4 and 10 go by the place and ignore the boss; 12, 44 and 21 go by the boss's occ. A
 * type without an entry yields undefined from the map, so callers have to allow for that besides
 * null.
 */
import type { SceneModel } from "../../game/scene/SceneModel";
import { SceneCopySingleBossCfg, SceneCrossBossCfg, SceneMultiBossCfg } from "../config/bossTables";
import { SceneCopyCloudlandCfg } from "../config/SceneCopyCloudlandCfg";
import { SceneHomeBossCfg } from "../config/SceneHomeBossCfg";

type Rewards = readonly (readonly [itemId: number, count: number])[];
type Place = Pick<SceneModel, "currentSceneID" | "currentLevelID">;

/**
 * No row means an empty list here, not null.
 */
const home = (occ: number): Rewards => SceneHomeBossCfg.instance.getCfgByBossId(occ)?.rewards ?? [];

/** What a boss drops, by scene type; null when that can't be told. Features add their scenes. */
export const bossRewards = new Map<number, (occ: number, place: Place) => Rewards | null>([
  [3, (_, { currentLevelID }) => SceneCopySingleBossCfg.instance.getCfgByLv(currentLevelID - 1)?.rewards ?? []],
  [4, (_, { currentLevelID }) => SceneMultiBossCfg.instance.getCfgByLv(currentLevelID)?.rewards ?? []],
  [
    10,
    (_, { currentSceneID, currentLevelID }) =>
      SceneCrossBossCfg.instance.getCfgByMapIdAndLv(currentSceneID, currentLevelID)?.rewards ?? null,
  ],
  [12, home],
  [44, home],
  [21, (occ) => SceneCopyCloudlandCfg.instance.GetCfgByOcc(occ)?.rewards ?? []],
]);
