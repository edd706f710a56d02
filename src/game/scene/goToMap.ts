import { Channel } from "../../net/Channel";
import { goTo } from "./messages";

const FIRST_LEVEL = 1;

/** Asks the server to bring the player to a map. Without a cell it chooses the place; map 0 is the field. */
export function goToMap(mapId: number, cell: readonly [column: number, row: number] = [0, 0]): void {
  Channel.instance.publish(goTo, [mapId, FIRST_LEVEL, [], cell]);
}
