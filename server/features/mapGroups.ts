/*
 * Keeps a list of unlocked maps for each player and decides from it who may enter a map of a
 * group. A map whose group row names an unlockNpc stays closed until the player stands near that
 * NPC and pays the cost; then the list grows and is sent to him again. The handler pushed to doors
 * reads the same list when somebody walks from one map of a group to another.
 */
import type { Cell } from "../../src/game/map/cells";
import * as messages from "../../src/game/scene/messages";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { NpcCfg } from "../../src/modules/config/NpcCfg";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { type Player, rolePart } from "../game/Player";
import { TOO_POOR } from "../game/refusals";
import { answer, onEntry } from "../game/requests";
import { veteran } from "../game/veteran";
import { spend } from "./bag";
import { crossTo, doors, type Visit, visitOf } from "./scene";

const TOO_FAR = 11036;
/** The server is a little behind in what it knows of a walk. */
const TOLERANCE = 250;
const USUAL_DISTANCE = 300;

const unlocked = rolePart("openMaps", (): number[] => []);
veteran((player) => {
  const closed = DataCfg.rows("scene_group").filter(({ unlockNpc }) => unlockNpc > 0);
  unlocked(player).push(...closed.map(({ mapId }) => mapId));
});

const tell = (player: Player): void => player.send(messages.unlockedMaps, [[...unlocked(player)]]);

/**
 * A map without a group row, or with an unlockNpc of 0, is open without being in the list.
 */
export const isMapOpen = (player: Player, mapId: number): boolean =>
  !SceneCfg.instance.getGroupMapByID(mapId)?.unlockNpc || unlocked(player).includes(mapId);

onEntry(tell);

answer(messages.unlockMap, (player, [mapId]) => {
  const { unlockNpc = 0, costItem = [] } = SceneCfg.instance.getGroupMapByID(mapId) ?? {};
  const visit = visitOf(player);
  if (!visit || unlockNpc === 0 || unlocked(player).includes(mapId)) return;
  const { room, fighter } = visit;
  const keeper = NpcCfg.instance.getCfgById(unlockNpc);
  const [x = 0, y = 0] = keeper?.cell ?? [];
  const isHere = SceneCfg.instance.getGroupMapByID(room.sceneId)?.npc.includes(unlockNpc) ?? false;
  // An NPC row without a distance gives a reach of 300 + 250 = 550.
  const reach = (keeper?.distance || USUAL_DISTANCE) + TOLERANCE;
  // The place is checked before spend, so asking from too far away costs nothing.
  if (!isHere || room.grid.distance(fighter.cell, { x, y }) > reach) player.send(messages.unlockRefused, [TOO_FAR]);
  else if (!spend(player, costItem)) player.send(messages.unlockRefused, [TOO_POOR]);
  else {
    unlocked(player).push(mapId);
    tell(player);
  }
});

/** From map to map of a group one only walks, through their gates; nobody comes to a map that is closed to him. */
doors.push((player, { mapId, cell }) => {
  const group = SceneCfg.instance.belongGroup(mapId);
  if (group === 0) return false;
  // True here also stands for a refusal: the request is settled, yet the player stays where he is.
  if (!isMapOpen(player, mapId)) return true;
  const visit = visitOf(player);
  if (!visit || SceneCfg.instance.belongGroup(visit.room.sceneId) !== group) return false;
  if (!visit.fighter.isDead && isThroughGate(visit, mapId, cell)) crossTo(player, mapId, cell);
  return true;
});

/** Whether the player stands in a gate to the map. The cell is one of that map. */
function isThroughGate({ room, fighter }: Visit, mapId: number, cell: Cell): boolean {
  const [here, there] = [room.sceneId, mapId].map((id) => SceneCfg.instance.getGroupMapByID(id));
  if (!here || !there) return false;
  const { grid } = room;
  // The fighter's cell belongs to the map he is in, so the target cell is shifted by the
  // difference of the two offsets before gate and distance are looked up in that grid.
  const left = grid.shifted(cell, here.offsetX - there.offsetX, here.offsetY - there.offsetY);
  return grid.isGate(left, mapId) && grid.distance(fighter.cell, left) <= TOLERANCE;
}
