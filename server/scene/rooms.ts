import { SceneCfg } from "../../src/modules/config/SceneCfg";
import type { Player } from "../game/Player";
import { Room } from "./Room";

/** Who meets whom on a map: nobody, his team, everybody of his server, or everybody. */
export type Sharing = "player" | "team" | "server" | "world";

const FIELD = 0;
const sharing = new Map<number, Sharing>([[FIELD, "server"]]);

/** Who belongs together; without teams everybody is one of his own. */
export const teams = { keyOf: (player: Player): number => player.id };

const keys: Readonly<Record<Exclude<Sharing, "player">, (player: Player) => number>> = {
  team: (player) => teams.keyOf(player),
  server: ({ role }) => role.serverId,
  world: () => 0,
};
const rooms = new Map<string, Room>();

/** Scene types that nobody speaks of have a room for each visit of each player. */
export function shareRooms(sceneTypes: readonly number[], by: Sharing): void {
  for (const type of sceneTypes) sharing.set(type, by);
}

/** The room of a level of a map in which a player belongs. */
export function roomFor(player: Player, sceneId: number, level: number): Room {
  const by = sharing.get(SceneCfg.instance.getSceneType(sceneId)) ?? "player";
  if (by === "player") return new Room(sceneId, undefined, level);
  const key = `${sceneId} ${level} ${by} ${keys[by](player)}`;
  let room = rooms.get(key);
  if (!room) rooms.set(key, (room = new Room(sceneId, undefined, level)));
  return room;
}

/** Who comes after this gets a new room. */
export function closeRoom(room: Room): void {
  for (const [key, known] of rooms) if (known === room) rooms.delete(key);
}
