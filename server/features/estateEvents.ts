/*
 * Derives the current estate event from the clock and plays it out on the map. The number of the
 * five-minute period picks the kind, so all that is saved for a player is the last period he
 * settled. In an estate's room `begin` sets out foes or something to gather, and killing the last
 * foe or finishing the gathering leads to `settle`, which pays once and closes the period. Players
 * elsewhere hear of each new period through `look`.
 */
import type { Npc } from "../../src/game/scene/messages";
import { SceneHomesteadCfg } from "../../src/modules/config/estateTables";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import * as messages from "../../src/modules/xianfu/messages";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { NOT_OPEN } from "../game/refusals";
import { onEntry } from "../game/requests";
import { World } from "../game/World";
import type { Beast } from "../scene/Beast";
import { Room } from "../scene/Room";
import { give } from "./bag";
import { deed } from "./deeds";
import { levelOf, onEstate } from "./estate";
import { luckLevel } from "./estateLuck";
import { gatherable } from "./gathering";
import { ground, visitOf } from "./scene";

/** What happens on the estate: every few minutes somebody breaks in, or something turns up. */

const ESTATE = 15;
const NPC_FUNCTION = 6;
const PERIOD = 5 * 60_000;
const FROM_ESTATE = 4;
const [RAID, HERB, THEFT, TREASURE] = [2, 4, 3, 5];
/**
 * In the order of the wheel, which counts from 1; changing the order changes which table row goes
 * with which kind.
 */
const KINDS = [RAID, HERB, THEFT, TREASURE];
/** There is one at a time. */
const FOUND_ID = 97_000_000;
const SPREAD = 150;

const settled = rolePart("estateEvents", () => ({ period: 0 }));
const isSettled = deed("estateEvent");
const visited = deed("estateVisit");

/**
 * Periods are cut from the clock itself, so they change for everybody at the same moment.
 */
const period = (): number => Math.floor(clock.now() / PERIOD);
/**
 * Runs from 1 to 4: period 10 gives 10 % 4 + 1 = 3, a theft.
 */
const wheelNow = (): number => (period() % KINDS.length) + 1;

const rowFor = (player: Player) => SceneHomesteadCfg.instance.getCfgByLvAndWheel(luckLevel(player), wheelNow());

/** Null when there is nothing left to do about it. */
function eventOf(player: Player): messages.EstateEvent | null {
  const row = rowFor(player);
  if (levelOf(player) === 0 || !row || settled(player).period === period()) return null;
  // At least 1, since a remainder by 0 would give NaN. With three raids, period 10 picks number 2,
  // counted from 1.
  const wares = Math.max(1, row.raids.length);
  return [KINDS[wheelNow() - 1] ?? RAID, 0, (period() + 1) * PERIOD, wheelNow(), (period() % wares) + 1];
}

const tell = (player: Player): void => player.send(messages.event, [eventOf(player)]);

function settle(player: Player): void {
  const reward = rowFor(player)?.reward ?? [];
  // Must come before `tell`, which then finds the event gone and sends null.
  settled(player).period = period();
  give(player, reward, FROM_ESTATE);
  isSettled(player);
  tell(player);
}

// ---- on the map

ground([ESTATE], { mayEnter: (player) => (levelOf(player) > 0 ? 0 : NOT_OPEN) });

/** What has been let loose on an estate while its owner is there. */
interface Happening {
  /**
   * The period it was set out for; `tick` begins anew when this no longer matches.
   */
  readonly period: number;
  /**
   * Those still alive; the event is won when the set becomes empty.
   */
  readonly foes: Set<Beast>;
  readonly found: Npc | null;
}
const happenings = new WeakMap<Room, Happening>();
const isEstate = (room: Room): boolean => SceneCfg.instance.getSceneType(room.sceneId) === ESTATE;

function begin(room: Room, player: Player): void {
  const old = happenings.get(room);
  // What is left of the last event goes first, or entering again would double it.
  room.remove([...(old?.foes ?? [])]);
  if (old?.found) room.showNpc(old.found, false);
  const [kind, , end = 0, , ware = 1] = eventOf(player) ?? [];
  const row = rowFor(player);
  const [monster = 0, count = 0] = (kind === RAID ? row?.raids : kind === THEFT ? row?.thefts : [])?.[ware - 1] ?? [];
  // The place on the map stands at a different position in the two kinds of row.
  const node = (kind === RAID ? row?.raids[ware - 1]?.[4] : row?.thefts[ware - 1]?.[2]) ?? 0;
  // Spawns that fail are dropped, since a foe that doesn't exist could never be killed and the set
  // would never empty.
  const foes = Array.from({ length: count }, () =>
    room.spawn(monster, room.grid.around(room.grid.place(node), 0, SPREAD)),
  ).filter((beast) => beast !== null);
  const [npcId = 0, , , , , , place = 0] = (kind === HERB ? row?.herb : kind === TREASURE ? row?.treasure : []) ?? [];
  const { x, y } = room.grid.place(place);
  const found: Npc | null = npcId > 0 ? [FOUND_ID, npcId, 1, end, [x, y], 0] : null;
  if (found) room.showNpc(found, true);
  // Kept even when there is nothing to do, otherwise `tick` would begin again each time.
  happenings.set(room, { period: period(), foes: new Set(foes), found });
  tell(player);
}

Room.guests.push({
  entered: (room, { player }) => {
    if (!isEstate(room)) return;
    visited(player);
    begin(room, player);
  },
  tick: (room) => {
    const [fighter] = room.fighters.values();
    // The first fighter in the room decides whose event it is; an empty room waits.
    if (!fighter || !isEstate(room) || happenings.get(room)?.period === period()) return;
    begin(room, fighter.player);
  },
  killed: (room, beast, { player }) => {
    const foes = happenings.get(room)?.foes;
    // `delete` is true once for each foe and false for other beasts, so the reward can't be set
    // off twice by the same kill.
    if (player && foes?.delete(beast) && foes.size === 0) settle(player);
  },
});

gatherable(NPC_FUNCTION, {
  comesBack: 0,
  duration: (player) => {
    const row = rowFor(player);
    return (eventOf(player)?.[0] === TREASURE ? row?.treasure[5] : row?.herb[5]) ?? 0;
  },
  // The list is empty because `settle` has already given the reward.
  finds: (player) => {
    settle(player);
    return [];
  },
});

// ---- for those who are elsewhere

onEstate.push(tell);

let known = 0;

function look(): void {
  if (known === period()) return;
  known = period();
  for (const player of World.instance.online) {
    // Whoever stands on an estate is left out: `tick` begins the new event there and tells him.
    const room = visitOf(player)?.room;
    if (levelOf(player) > 0 && !(room && isEstate(room))) tell(player);
  }
}

onEntry((player) => {
  // The first entry starts the one timer that serves all players; 0 means that it isn't running
  // yet.
  if (known === 0) {
    known = period();
    clock.every(1000, look);
  }
  if (levelOf(player) > 0) tell(player);
});
