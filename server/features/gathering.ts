import type { Cell } from "../../src/game/map/cells";
import * as messages from "../../src/game/scene/messages";
import { NpcCfg } from "../../src/modules/config/NpcCfg";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { answer } from "../game/requests";
import type { Fighter } from "../scene/Fighter";
import { Room } from "../scene/Room";
import { give } from "./bag";
import { TOLD } from "./gains";
import { type Visit, visitOf } from "./scene";

const REACH = 200;
/** Who goes further than this has given up. */
const STANDS_WITHIN = 60;
const COMES_BACK_MS = 20_000;
const AT_ONCE = 1;

/** What an NPC function allows who comes to gather, and gives him. */
export interface GatherRule {
  /** The code of the error that the player is told; 0 lets him gather. */
  refusal?(player: Player, npc: messages.Npc): number;
  /** ms; else the NPC's row tells. */
  duration?(player: Player, npc: messages.Npc): number;
  /** Called once he is done. */
  finds(player: Player, npc: messages.Npc, room: Room): readonly (readonly [itemId: number, count: number])[];
  /** When another one stands there, in ms; 0 for never. */
  readonly comesBack?: number;
  /** Whether the player may have it from afar and without work, when he asks for that. */
  isEffortless?(player: Player): boolean;
  /** How long it still stands there when nothing is left in it, in ms. */
  readonly stays?: number;
}
const rules = new Map<number, GatherRule>();

export function gatherable(npcFunction: number, rule: GatherRule): void {
  rules.set(npcFunction, rule);
}

interface Work {
  readonly rule: GatherRule;
  readonly room: Room;
  readonly npc: messages.Npc;
  readonly cell: Cell;
  readonly end: number;
}
const works = new Map<Fighter, Work>();

const isInReach = ({ room, fighter }: Visit, [, , , , [x, y]]: messages.Npc): boolean =>
  room.grid.distance(fighter.cell, { x, y }) <= REACH;

/** Every request is answered: a role that waits for a word would stand there for good. */
answer(messages.gather, (player, [id, mode]) => {
  const visit = visitOf(player);
  const npc = visit?.room.npcs.get(id);
  const row = NpcCfg.instance.getCfgById(npc?.[1] ?? 0);
  const rule = rules.get(row?.funcId ?? 0);
  const current = visit && works.get(visit.fighter);
  if (current) {
    player.send(messages.gathering, [current.npc[0], 1, Math.max(0, current.end - clock.now())]);
    return;
  }
  const isEffortless = mode === AT_ONCE && rule?.isEffortless?.(player) === true;
  const isAble = visit && npc && !visit.fighter.isDead && (isEffortless || isInReach(visit, npc));
  if (!row || !rule || !isAble) {
    player.send(messages.gathering, [id, 0, 0]);
    return;
  }
  const { room, fighter } = visit;
  const refusal = rule.refusal?.(player, npc) ?? 0;
  if (refusal > 0) {
    player.send(messages.gatherRefused, [refusal]);
    return;
  }
  const gatherMs = rule.duration?.(player, npc) ?? row.gatherMs;
  const work: Work = { rule, room, npc, cell: fighter.cell, end: clock.now() + gatherMs };
  if (isEffortless) {
    finish(player, fighter, work);
    return;
  }
  works.set(fighter, work);
  player.send(messages.gathering, [id, 1, gatherMs]);
});

answer(messages.stopGather, (player) => {
  const fighter = visitOf(player)?.fighter;
  if (fighter) stop(fighter);
});

Room.guests.push({
  left: (_room, fighter) => stop(fighter),
  tick: (room) => {
    for (const fighter of room.fighters.values()) {
      const work = works.get(fighter);
      if (!work) continue;
      const isThere = room.npcs.has(work.npc[0]) && room.grid.distance(fighter.cell, work.cell) <= STANDS_WITHIN;
      if (!isThere || fighter.isDead) stop(fighter);
      else if (clock.now() >= work.end) finish(fighter.player, fighter, work);
    }
  },
});

function finish(player: Player, fighter: Fighter, { rule, room, npc }: Work): void {
  stop(fighter);
  give(player, rule.finds(player, npc, room), TOLD);
  const { comesBack = COMES_BACK_MS, stays = 0 } = rule;
  if (stays > 0) clock.after(stays, () => room.showNpc(npc, false));
  else room.showNpc(npc, false);
  if (comesBack > 0) clock.after(comesBack, () => room.showNpc(npc, true));
}

function stop(fighter: Fighter): void {
  const work = works.get(fighter);
  if (!work) return;
  works.delete(fighter);
  fighter.player.send(messages.gathering, [work.npc[0], 0, 0]);
}
