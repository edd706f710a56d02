import { NPC } from "../../game/entity/Role";
import { GameCenter } from "../../game/GameCenter";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { NpcCfg } from "../config/NpcCfg";
import { SceneCfg } from "../config/SceneCfg";
import { GUIDED_HOME } from "../dungeon/bossPlaces";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { PlayerModel } from "../player/PlayerModel";

/** The kind of the player's selection that makes his role walk to an NPC. */
const NPCS = 3;

/** Sends the player's role through the way that leads to a scene. False when it is there, or no way begins here. */
export function goToScene(sceneId: number): boolean {
  const place = GameCenter.instance.getMyRole()?.property.get("transform");
  if (!place || sceneId === 0 || SceneUtil.currSceneId === sceneId) return false;
  if (SceneCfg.instance.getSceneType(sceneId) === GUIDED_HOME) {
    void DungeonCtrl.instance.reqEnterScene(sceneId);
    return true;
  }
  const way = GameCenter.instance
    .filterNearbyRole(place.x, place.y, Number.POSITIVE_INFINITY, NPC, ({ property }) => {
      return NpcCfg.instance.getCfgById(property.get("occ") ?? 0)?.portal[0] === sceneId;
    })
    ?.property.get("occ");
  if (!way) return false;
  PlayerModel.instance.selectTarget(NPCS, way);
  return true;
}
