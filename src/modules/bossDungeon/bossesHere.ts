import { isHere } from "../dungeon/bossPlaces";
import { DungeonModel } from "../dungeon/DungeonModel";

/** The bosses of the layer where the player is. */
export const bossesHere = (): number[] => DungeonModel.instance.bosses.all.flatMap(([id]) => (isHere(id) ? [id] : []));
