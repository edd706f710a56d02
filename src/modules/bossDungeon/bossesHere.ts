import { SceneUtil } from "../../game/scene/SceneUtil";
import { placeOfBoss } from "../dungeon/bossPlaces";
import { DungeonModel } from "../dungeon/DungeonModel";

/** The bosses of the layer where the player is. */
export function bossesHere(): number[] {
  const [mapId, level] = [SceneUtil.currSceneId, SceneUtil.currSceneLevel];
  return DungeonModel.instance.bosses.all.flatMap(([id]) => {
    const place = placeOfBoss(id);
    return place?.mapId === mapId && place.level === level ? [id] : [];
  });
}
