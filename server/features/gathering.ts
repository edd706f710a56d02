import type { Cell } from "../../src/game/map/cells";
import * as messages from "../../src/game/scene/messages";
import { NpcCfg } from "../../src/modules/config/NpcCfg";
import { COPPER } from "../../src/modules/player/currencies";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { answer } from "../game/requests";
import type { Fighter } from "../scene/Fighter";
import { Room } from "../scene/Room";
import { give } from "./bag";
import { visitOf } from "./scene";

const REACH = 200;
/** Who goes further than this has given up. */
const STANDS_WITHIN = 60;
const COMES_BACK_MS = 20_000;
const FINDS = [[COPPER, 500]] as const;
const GATHERED = 14;

interface Work {
  readonly room: Room;
  readonly npc: messages.Npc;
  readonly cell: Cell;
  readonly end: number;
}
const works = new Map<Fighter, Work>();

answer(messages.gather, (player, [id]) => {
  const visit = visitOf(player);
  const npc = visit?.room.npcs.get(id);
  const { gatherMs = 0 } = NpcCfg.instance.getCfgById(npc?.[1] ?? 0) ?? {};
  if (!visit || !npc || gatherMs === 0 || visit.fighter.isDead || works.has(visit.fighter)) return;
  const { room, fighter } = visit;
  const [x, y] = npc[4];
  if (room.grid.distance(fighter.cell, { x, y }) > REACH) return;
  works.set(fighter, { room, npc, cell: fighter.cell, end: clock.now() + gatherMs });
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

function finish(player: Player, fighter: Fighter, { room, npc }: Work): void {
  stop(fighter);
  give(player, FINDS, GATHERED);
  room.showNpc(npc, false);
  clock.after(COMES_BACK_MS, () => room.showNpc(npc, true));
}

function stop(fighter: Fighter): void {
  const work = works.get(fighter);
  if (!work) return;
  works.delete(fighter);
  fighter.player.send(messages.gathering, [work.npc[0], 0, 0]);
}
