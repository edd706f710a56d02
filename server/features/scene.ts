import * as messages from "../../src/game/scene/messages";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { askTime, clientReady, mapLoaded, serverTime } from "../../src/modules/login/messages";
import { type Player, rolePart } from "../game/Player";
import { answer, answerAtGate } from "../game/requests";
import { Fighter } from "../scene/Fighter";
import { Room } from "../scene/Room";

const FIELD = 1001;
const FARTHEST_STEP = 700;

const rooms = new Map<string, Room>();
/** The field to which the role comes back from everywhere else. */
const places = rolePart("place", () => ({ field: FIELD }));

interface Visit {
  readonly room: Room;
  readonly fighter: Fighter;
}
const visits = new Map<number, Visit>();

/** Where a player is now. */
export const visitOf = (player: Player): Visit | undefined => visits.get(player.id);

/** Copies are for one player alone; everything else is shared. */
function roomFor(sceneId: number, player: Player): Room {
  const row = SceneCfg.instance.getCfgById(sceneId);
  const isCopy = (row?.type ?? 0) > 0;
  const key = isCopy ? `${sceneId} ${player.id}` : `${player.role.serverId} ${sceneId}`;
  let room = rooms.get(key);
  if (!room) rooms.set(key, (room = new Room(sceneId)));
  return room;
}

/** Sends the player to a map; who is there comes when his client has loaded it. */
export function enterScene(player: Player, sceneId: number): void {
  const old = visits.get(player.id);
  old?.room.leave(old.fighter);
  const room = roomFor(sceneId, player);
  if (old) player.send(messages.leaveScene, [old.room.sceneId, 0, sceneId]);
  visits.set(player.id, { room, fighter: new Fighter(player, room.grid) });
  player.send(messages.enterScene, [sceneId, 0, 0, 1, 0, 0]);
}

/** The first question of every login: the client is ready to hear where it is. */
answerAtGate(askTime, (session) => {
  session.send(serverTime, [Date.now()]);
  const { player } = session;
  if (!player || session.isInScene) return;
  session.isInScene = true;
  const old = visits.get(player.id);
  old?.room.leave(old.fighter);
  visits.delete(player.id);
  enterScene(player, places(player).field);
});

answerAtGate(mapLoaded, (session) => {
  const visit = session.player && visits.get(session.player.id);
  visit?.room.enter(visit.fighter);
});
answerAtGate(clientReady, () => {});

answer(messages.goTo, (player, [mapId]) => {
  const row = SceneCfg.instance.getCfgById(mapId);
  if (mapId === 0) enterScene(player, places(player).field);
  else if (row) enterScene(player, mapId);
});

answer(messages.walk, (player, [[x, y], next]) => {
  const visit = visits.get(player.id);
  if (!visit || visit.fighter.isDead) return;
  const { room, fighter } = visit;
  const cell = { x, y };
  const isHonest = room.grid.isFree(cell) && room.grid.distance(fighter.cell, cell) <= FARTHEST_STEP;
  if (!isHonest) {
    player.send(messages.transmitted, [player.id, [fighter.cell.x, fighter.cell.y]]);
    return;
  }
  fighter.cell = cell;
  const target = next && { x: next[0], y: next[1] };
  if (!target || !room.grid.isFree(target)) return;
  fighter.walkTo(target);
  room.moved(fighter);
});

answer(messages.stop, (player, [[x, y]]) => {
  const visit = visits.get(player.id);
  if (!visit?.room.grid.isFree({ x, y }) || visit.room.grid.distance(visit.fighter.cell, { x, y }) > FARTHEST_STEP)
    return;
  visit.fighter.cell = { x, y };
  visit.room.moved(visit.fighter, true);
});

answer(messages.useSkill, (player, [skill, targetId]) => {
  const visit = visits.get(player.id);
  if (visit) player.send(messages.castAnswered, [visit.room.strike(visit.fighter, skill, targetId), skill]);
});

answer(messages.stopFight, () => {});

/** Free of charge once the time is over: at the start of the map. */
answer(messages.revive, (player) => {
  const visit = visits.get(player.id);
  if (visit?.fighter.isDead) visit.room.revive(visit.fighter, visit.room.grid.start);
});

answer(messages.knockedBack, (player, [list]) => {
  const room = visits.get(player.id)?.room;
  if (!room) return;
  for (const [id, [x, y]] of list) {
    const beast = room.beasts.get(id);
    const isNear = beast && room.grid.distance(beast.cell, { x, y }) <= 500;
    if (isNear && !beast.isDead && room.grid.isFree({ x, y })) beast.cell = { x, y };
  }
});

Room.guests.push({
  tick: (room) => {
    for (const fighter of room.fighters.values()) {
      // A client that never asks must not lie there for ever; one that has gone leaves the map.
      if (!fighter.player.session && Date.now() - fighter.player.offlineSince > 60_000) room.leave(fighter);
      else if (fighter.isDead && Date.now() - fighter.diedAt > reviveMs(room) + 5000) {
        room.revive(fighter, room.grid.start);
      }
    }
  },
});

const reviveMs = ({ sceneId }: Room): number => SceneCfg.instance.getCfgById(sceneId)?.reviveMs ?? 0;
