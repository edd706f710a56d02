import type { Cell } from "../../src/game/map/cells";
import * as messages from "../../src/game/scene/messages";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { entryRefused } from "../../src/modules/dungeon/messages";
import { askTime, clientReady, mapLoaded, serverTime } from "../../src/modules/login/messages";
import { BOUND_INGOT } from "../../src/modules/player/currencies";
import type { Value } from "../../src/net/codec";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { NO_BOUND_INGOTS } from "../game/refusals";
import { answer, answerAtGate } from "../game/requests";
import { Fighter } from "../scene/Fighter";
import { REVIVE_PRICE, revive, strike } from "../scene/fight";
import { Room } from "../scene/Room";
import { roomFor, roomOfEquals, type Sharing, shareRooms } from "../scene/rooms";
import { showRecord } from "../scene/showRecord";
import { onAttributes } from "./attributes";
import { addBuff, UNHURT } from "./buffs";
import { pay } from "./purse";

const FIELD = 1001;
const FIELD_TYPE = 0;
/** Maps of games that the client plays by itself; where one wants to go says which game and level it is. */
export const GAME_TYPE = 32;
const FARTHEST_STEP = 700;
const ON_THE_SPOT = 1;
const CLOCK_GRACE_MS = 1000;

/** Where a player wants to go. */
export interface Entry {
  readonly mapId: number;
  /** Floor, layer, difficulty or line; 1 for most maps. */
  readonly level: number;
  /** What the feature has to say besides. */
  readonly params: readonly Value[];
  /** [0, 0] for the place where everybody comes in. */
  readonly cell: Cell;
}

/** Where on which field the role was last. It comes back there from everywhere else, and with the next login. */
const places = rolePart("place", () => ({ field: FIELD, cell: null as Cell | null }));

export interface Visit {
  readonly room: Room;
  readonly fighter: Fighter;
  readonly params: readonly Value[];
  readonly since: number;
}
const visits = new Map<number, Visit>();

/** Where a player is now. */
export const visitOf = (player: Player): Visit | undefined => visits.get(player.id);

export function isOnField(player: Player): boolean {
  const room = visits.get(player.id)?.room;
  return !!room && SceneCfg.instance.getSceneType(room.sceneId) === FIELD_TYPE;
}

/** What has made a role stronger counts in the fight that it is in. */
onAttributes.push((player) => {
  const { room, fighter } = visits.get(player.id) ?? {};
  if (fighter?.refresh()) room?.tell(messages.life, [fighter.life, fighter.maxLife, fighter.id]);
});

/** To be called when a role has come to look different: everybody around sees it at once. */
export function tellLooks(player: Player): void {
  presence(player)?.room.tell(messages.looksChanged, [showRecord(player)]);
}

/** Where scenes of a type lead back to, if not to the field; 0 for the field all the same. */
export const homes = new Map<number, (player: Player) => number>();

/** Where the role comes back to from where it is. */
export function homeOf(player: Player): number {
  const type = SceneCfg.instance.getSceneType(visits.get(player.id)?.room.sceneId ?? 0);
  return homes.get(type)?.(player) || places(player).field;
}

/** Where somebody still belongs who has lost his line and comes back; without an answer it is the field. */
export const unfinished: ((player: Player, left?: Visit) => Pick<Entry, "mapId" | "level"> | undefined)[] = [];

/** Sends the player to a map; who is there comes when his client has loaded it. */
export function enterScene(player: Player, sceneId: number, level = 1, params: readonly Value[] = []): void {
  const room = roomFor(player, sceneId, level);
  const fighter = new Fighter(player, room.grid);
  fighter.looksAround = true;
  const { field, cell } = places(player);
  if (sceneId === field && cell && room.grid.isFree(cell)) fighter.cell = cell;
  move(player, room, fighter, params);
}

/** Lets the player walk on to a map that lies beside his own: his role stays as it is. */
export function crossTo(player: Player, sceneId: number, cell: Cell): void {
  const old = visits.get(player.id);
  if (!old) return;
  const room = roomFor(player, sceneId, 1);
  const fighter = new Fighter(player, room.grid);
  fighter.cell = cell;
  fighter.life = old.fighter.life;
  fighter.isShown = true;
  old.room.hideFrom(old.fighter);
  move(player, room, fighter);
}

function move(player: Player, room: Room, fighter: Fighter, params: readonly Value[] = []): void {
  const { sceneId } = room;
  const old = visits.get(player.id);
  old?.room.leave(old.fighter);
  if (old) player.send(messages.leaveScene, [old.room.sceneId, 0, sceneId]);
  visits.set(player.id, { room, fighter, params, since: clock.now() });
  if (SceneCfg.instance.getSceneType(sceneId) === FIELD_TYPE) {
    Object.assign(places(player), { field: sceneId, cell: fighter.cell });
  }
  const [game, gameLevel] = SceneCfg.instance.getSceneType(sceneId) === GAME_TYPE ? params : [];
  player.send(messages.enterScene, [sceneId, 0, 0, room.level, Number(game ?? 0), Number(gameLevel ?? 0)]);
}

/** Puts the player among others while his map stays, as gates do. He is full of life again. */
export function changeInPlace(player: Player, room: Room): Fighter {
  const old = visits.get(player.id);
  const fighter = new Fighter(player, room.grid);
  if (old) {
    fighter.cell = old.fighter.cell;
    fighter.isShown = true;
    old.room.hideFrom(old.fighter);
    old.room.leave(old.fighter);
  }
  visits.set(player.id, { room, fighter, params: [], since: clock.now() });
  player.send(messages.mapChanged, [room.sceneId]);
  player.send(messages.life, [fighter.life, fighter.maxLife, fighter.id]);
  // Who has fallen there lies on his client until he hears that he stands again.
  if (old?.fighter.isDead) player.send(messages.revived, [0]);
  room.enter(fighter);
  return fighter;
}

/** Whoever has outgrown the others on his field goes on among his equals. Tells whether he has gone. */
export function joinEquals(player: Player): boolean {
  // Whoever has lost his line would hear of the change before his map is there again.
  const visit = player.session?.isInScene ? presence(player) : undefined;
  const room = visit && roomOfEquals(player, visit.room);
  if (!room || room === visit.room) return false;
  const { fighter } = visit;
  fighter.isShown = true;
  visit.room.hideFrom(fighter);
  visit.room.leave(fighter);
  visits.set(player.id, { ...visit, room });
  room.enter(fighter);
  return true;
}

/** Where the player is, once his client has told that it is there too. */
function presence(player: Player): Visit | undefined {
  const visit = visits.get(player.id);
  return visit?.room.fighters.has(player.id) ? visit : undefined;
}

/** Gates lie in the field: who walks there walks on it. */
function keepPlace(player: Player, { room, fighter }: Visit): void {
  const mapOf = (sceneId: number): number => SceneCfg.instance.getCfgById(sceneId)?.res ?? 0;
  const place = places(player);
  if (mapOf(room.sceneId) === mapOf(place.field)) place.cell = fighter.cell;
}

/** The first question of every login: the client is ready to hear where it is. */
answerAtGate(askTime, (session) => {
  session.send(serverTime, [clock.now()]);
  const { player } = session;
  if (!player || session.isInScene) return;
  const old = visits.get(player.id);
  if (old) {
    keepPlace(player, old);
    old.room.leave(old.fighter);
    visits.delete(player.id);
  }
  session.isInScene = true;
  const place = unfinished.map((find) => find(player, old)).find((found) => found !== undefined);
  enterScene(player, place?.mapId ?? places(player).field, place?.level);
});

answerAtGate(mapLoaded, (session) => {
  const visit = session.player && visits.get(session.player.id);
  visit?.room.enter(visit.fighter);
});
answerAtGate(clientReady, () => {});

/** Rules of scene types: who may enter, and whom he meets there. */
export interface Ground {
  /** Without a word everybody is alone. */
  readonly shared?: Sharing;
  /** The code of the error that the player is told; 0 lets him in. */
  mayEnter?(player: Player, entry: Entry): number;
}
const grounds = new Map<number, Ground>();

export function ground(sceneTypes: readonly number[], rules: Ground): void {
  for (const type of sceneTypes) grounds.set(type, rules);
  if (rules.shared) shareRooms(sceneTypes, rules.shared);
}

/** Ways to a map that have rules of their own. One that answers true has dealt with the wish. */
export const doors: ((player: Player, entry: Entry) => boolean)[] = [];

/** The code of the error that keeps the player out of a map; 0 when he may go there. */
export const refusalOf = (player: Player, entry: Entry): number =>
  grounds.get(SceneCfg.instance.getSceneType(entry.mapId))?.mayEnter?.(player, entry) ?? 0;

/** Brings the player to a map, if he may go there. */
export function go(player: Player, entry: Entry): void {
  const type = SceneCfg.instance.getSceneType(entry.mapId);
  if (type === FIELD_TYPE && visits.get(player.id)?.room.sceneId === entry.mapId) return;
  const refusal = refusalOf(player, entry);
  if (refusal > 0) player.send(entryRefused, [refusal]);
  else if (!doors.some((door) => door(player, entry))) enterScene(player, entry.mapId, entry.level, entry.params);
}

answer(messages.goTo, (player, [mapId, level, params, [x, y]]) => {
  const target = mapId || homeOf(player);
  if (SceneCfg.instance.getCfgById(target)) go(player, { mapId: target, level, params: params ?? [], cell: { x, y } });
});

answer(messages.walk, (player, [[x, y], next, rides]) => {
  const visit = presence(player);
  if (!visit || visit.fighter.isDead) return;
  const { room, fighter } = visit;
  const cell = { x, y };
  const isHonest = room.grid.isFree(cell) && room.grid.distance(fighter.cell, cell) <= FARTHEST_STEP;
  if (!isHonest) {
    player.send(messages.transmitted, [player.id, [fighter.cell.x, fighter.cell.y]]);
    return;
  }
  fighter.cell = cell;
  fighter.looksAround = false;
  fighter.rides = rides === 1;
  const target = next && { x: next[0], y: next[1] };
  if (target && room.grid.isFree(target)) fighter.walkTo(target);
  keepPlace(player, visit);
  room.moved(fighter);
});

answer(messages.stop, (player, [[x, y]]) => {
  const visit = presence(player);
  if (!visit?.room.grid.isFree({ x, y }) || visit.room.grid.distance(visit.fighter.cell, { x, y }) > FARTHEST_STEP)
    return;
  visit.fighter.cell = { x, y };
  visit.fighter.rides = false;
  keepPlace(player, visit);
  visit.room.moved(visit.fighter, true);
});

answer(messages.useSkill, (player, [skill, targetId]) => {
  const visit = visits.get(player.id);
  if (visit) player.send(messages.castAnswered, [strike(visit.room, visit.fighter, skill, targetId), skill]);
});

answer(messages.stopFight, () => {});

/** Whether somebody may rise again, by scene type; elsewhere everybody may. */
export const rises = new Map<number, (player: Player) => boolean>();
const mayRise = ({ sceneId }: Room, player: Player): boolean =>
  rises.get(SceneCfg.instance.getSceneType(sceneId))?.(player) ?? true;

/** On the spot for a price; free of charge, once the time is over, at the start of the map. In copies nobody rises. */
answer(messages.revive, (player, [kind]) => {
  const visit = visits.get(player.id);
  if (!visit?.fighter.isDead || reviveMs(visit.room) === 0 || !mayRise(visit.room, player)) return;
  const { room, fighter } = visit;
  if (kind !== ON_THE_SPOT) {
    if (clock.now() - fighter.diedAt >= reviveMs(room) - CLOCK_GRACE_MS) revive(room, fighter, room.grid.start);
  } else if (pay(player, [[BOUND_INGOT, REVIVE_PRICE]])) {
    revive(room, fighter, null);
    if (SceneCfg.instance.getCfgById(room.sceneId)?.isInvincible) addBuff(room, fighter, UNHURT);
  } else player.send(messages.revived, [NO_BOUND_INGOTS]);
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
      if (!fighter.player.session && clock.now() - fighter.player.offlineSince > 60_000) room.leave(fighter);
      else if (
        fighter.isDead &&
        mayRise(room, fighter.player) &&
        reviveMs(room) > 0 &&
        clock.now() - fighter.diedAt > reviveMs(room) + 5000
      ) {
        revive(room, fighter, room.grid.start);
      }
    }
  },
});

/** Where bosses are at home players lie as long as on the nine floors: nobody asks them how they want to rise. */
const [HOMES, NINE_FLOORS] = [[12, 44], 2161];

function reviveMs({ sceneId }: Room): number {
  const scenes = SceneCfg.instance;
  const isHome = HOMES.includes(scenes.getSceneType(sceneId));
  return scenes.getCfgById(isHome ? NINE_FLOORS : sceneId)?.reviveMs ?? 0;
}
