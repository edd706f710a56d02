import type { SceneModel } from "../../game/scene/SceneModel";
import { SceneCopyCloudlandCfg } from "../config/SceneCopyCloudlandCfg";
import { SceneHomeBossCfg } from "../config/SceneHomeBossCfg";

type Rewards = readonly (readonly [itemId: number, count: number])[];

const home = (occ: number): Rewards => SceneHomeBossCfg.instance.getCfgByBossId(occ)?.rewards ?? [];

/** What is known of bosses beside their life; features set what is theirs. */
export const bossFacts = {
  /** By scene type, what a boss drops; null when that can't be told. */
  rewards: new Map<number, (occ: number, place: SceneModel) => Rewards | null>([
    [12, home],
    [44, home],
    [21, (occ) => SceneCopyCloudlandCfg.instance.GetCfgByOcc(occ)?.rewards ?? []],
  ]),
  /** When the boss's special state ends, on the server's clock. */
  stateEnd: (_occ: number): number => 0,
  /** Whether the player has outgrown the boss, who gives him nothing any more. */
  isOutgrown: (_occ: number): boolean => false,
  /** Whether a player's life shows elsewhere: he owns what the chosen boss drops, and the own role attacks him. */
  isShownAsOwner: (_playerId: number): boolean => false,
};
