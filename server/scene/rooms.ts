import { SceneCfg } from "../../src/modules/config/SceneCfg";
import type { Player } from "../game/Player";
import { Room } from "./Room";

/** Who meets whom on a map: nobody, his team, who of his server is as strong as he, all of his server, or everybody. */
export type Sharing = "player" | "team" | "equals" | "server" | "world";

const FIELD = 0;
const sharing = new Map<number, Sharing>([[FIELD, "equals"]]);

/** Who belongs together, and who leads them; without teams everybody is one of his own. */
export const teams = {
  keyOf: (player: Player): number => player.id,
  leaderOf: (player: Player): Player => player,
};

/** How strong players are on a map; without a word all are equals. */
export const strength = { of: (_player: Player, _sceneId: number): number => 0 };

/** Whether a player has a place that others share for himself. */
export const privacy = { of: (_player: Player, _sceneId: number, _level: number): boolean => false };

const keys: Readonly<Record<Exclude<Sharing, "player">, (player: Player, sceneId: number) => number | string>> = {
  team: (player) => teams.keyOf(player),
  equals: (player, sceneId) => `${player.role.serverId} ${strength.of(player, sceneId)}`,
  server: ({ role }) => role.serverId,
  world: () => 0,
};
const rooms = new Map<string, Room>();

/** Scene types that nobody speaks of have a room for each visit of each player. */
export function shareRooms(sceneTypes: readonly number[], by: Sharing): void {
  for (const type of sceneTypes) sharing.set(type, by);
}

const sharingOf = (sceneId: number): Sharing => sharing.get(SceneCfg.instance.getSceneType(sceneId)) ?? "player";

/** Where those are whom a player equals now, if he has outgrown the others of his room. */
export function roomOfEquals(player: Player, { sceneId, level }: Room): Room | null {
  return sharingOf(sceneId) === "equals" ? roomFor(player, sceneId, level) : null;
}

/** The room of a level of a map in which a player belongs. */
export function roomFor(player: Player, sceneId: number, level: number): Room {
  const by = sharingOf(sceneId);
  if (by === "player" || privacy.of(player, sceneId, level)) return new Room(sceneId, undefined, level);
  const key = `${sceneId} ${level} ${by} ${keys[by](player, sceneId)}`;
  let room = rooms.get(key);
  if (!room) rooms.set(key, (room = new Room(sceneId, undefined, level)));
  return room;
}

/** Who comes after this gets a new room. */
export function closeRoom(room: Room): void {
  for (const [key, known] of rooms) if (known === room) rooms.delete(key);
}
