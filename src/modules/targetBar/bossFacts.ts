import type { SceneModel } from "../../game/scene/SceneModel";
import { SceneCopySingleBossCfg, SceneCrossBossCfg, SceneMultiBossCfg } from "../config/bossTables";
import { SceneCopyCloudlandCfg } from "../config/SceneCopyCloudlandCfg";
import { SceneHomeBossCfg } from "../config/SceneHomeBossCfg";

type Rewards = readonly (readonly [itemId: number, count: number])[];
type Place = Pick<SceneModel, "currentSceneID" | "currentLevelID">;

const home = (occ: number): Rewards => SceneHomeBossCfg.instance.getCfgByBossId(occ)?.rewards ?? [];

/** What is known of bosses beside their life; features set what is theirs. */
export const bossFacts = {
  /** By scene type, what a boss drops; null when that can't be told. */
  rewards: new Map<number, (occ: number, place: Place) => Rewards | null>([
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
  ]),
  /** When the boss's special state ends, on the server's clock. */
  stateEnd: (_occ: number): number => 0,
  /** Whether the player has outgrown the boss, who gives him nothing any more. */
  isOutgrown: (_occ: number): boolean => false,
  /** Who owns what the boss drops; nobody yet: "". */
  dropOwner: (_occ: number): string => "",
  /** Whether a player's life shows elsewhere: he owns what the chosen boss drops, and the own role attacks him. */
  isShownAsOwner: (_playerId: number): boolean => false,
};
