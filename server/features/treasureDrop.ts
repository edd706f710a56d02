/*
 * Runs the timed scene in which players open coffins for random treasures, up to a number each
 * day. `finds` counts the opening, remembers the coffin as emptied in its room and adds the
 * treasure to the player's gains. Each room has its own refresh time, on which `tick` shows the
 * emptied coffins again and tells the room the next one. Limits and times come from parameters in
 * the tables.
 */
import type { Npc } from "../../src/game/scene/messages";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { NpcCfg } from "../../src/modules/config/NpcCfg";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { SceneRichesCfg } from "../../src/modules/config/SceneRichesCfg";
import { askTreasures, nextTreasures, treasures, treasuresChanged } from "../../src/modules/day_drop_treasure/messages";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { dayPart } from "../game/periods";
import { NOT_OPEN, NOTHING_LEFT } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { Room } from "../scene/Room";
import { isFunctionOpen } from "./functions";
import { gatherable } from "./gathering";
import { growth } from "./player";
import { ground } from "./scene";
import { gainsIn, isOpen, TREASURE_DROP } from "./timedScenes";

const FUNCTION = 131;
const NPC_FUNCTION = 5;
const [COFFINS, MOST, WORK_MS, REFRESH] = [28001, 28002, 28003, 28004];
const [JADE, GOLD] = [1, 2];
const SECOND = 1000;

const today = dayPart("treasureDrop", () => ({ count: 0 }));
veteran((player) => {
  today(player).count = 7;
});

/**
 * A missing parameter counts as 0; for the daily limit that means nobody can gather.
 */
const param = (id: number, place = 0): number => BlendCfg.instance.getIntParam(id)?.[place] ?? 0;

answer(askTreasures, (player) => player.send(treasures, [today(player).count]));
keepsTold((player) => player.send(treasuresChanged, [today(player).count]));

ground([TREASURE_DROP], {
  shared: "server",
  mayEnter: (player) => (isOpen(TREASURE_DROP) && isFunctionOpen(player, FUNCTION) ? 0 : NOT_OPEN),
});

const found = gainsIn(TREASURE_DROP);

/** Coffins that are empty, and when new ones come down. */
const emptied = new WeakMap<Room, Npc[]>();
const refreshes = new WeakMap<Room, number>();

Room.guests.push({
  entered: (room, { player }) => {
    if (SceneCfg.instance.getSceneType(room.sceneId) !== TREASURE_DROP) return;
    // Only the first to enter starts the clock of a room; those who follow are sent the same time.
    // The parameter is in seconds, so 60 would mean 60,000 ms from now.
    if (!refreshes.has(room)) refreshes.set(room, clock.now() + param(REFRESH) * SECOND);
    player.send(nextTreasures, [refreshes.get(room) ?? 0, 0]);
  },
  tick: (room) => {
    // A room without a refresh time, such as any other scene, compares with infinity and is never
    // due.
    if (clock.now() < (refreshes.get(room) ?? Number.POSITIVE_INFINITY)) return;
    const next = clock.now() + param(REFRESH) * SECOND;
    refreshes.set(room, next);
    for (const coffin of emptied.get(room) ?? []) room.showNpc(coffin, true);
    // Forgotten once shown, so the next refresh brings back only what is emptied from now on.
    emptied.delete(room);
    room.tell(nextTreasures, [next, 0]);
  },
});

const isGold = (npcId: number): boolean => param(COFFINS) === npcId;

gatherable(NPC_FUNCTION, {
  comesBack: 0,
  refusal: (player) => (today(player).count >= param(MOST) ? NOTHING_LEFT : 0),
  // Place 0 of the parameter is for gold coffins, place 1 for the others; if it is 0, the time in
  // the coffin's own row is used.
  duration: (_player, [, npcId]) =>
    param(WORK_MS, isGold(npcId) ? 0 : 1) || (NpcCfg.instance.getCfgById(npcId)?.gatherMs ?? 0),
  finds(player, coffin, room) {
    const all = SceneRichesCfg.instance.get_reward(growth(player).level, isGold(coffin[1]) ? GOLD : JADE) ?? [];
    // An empty list gives undefined. The opening is still counted and the coffin still emptied,
    // but nothing is found.
    const item = all[Math.floor(Math.random() * all.length)];
    today(player).count++;
    player.send(treasuresChanged, [today(player).count]);
    emptied.set(room, [...(emptied.get(room) ?? []), coffin]);
    if (!item) return [];
    found.set(player, [...(found.get(player) ?? []), item]);
    return [item];
  },
});
