/*
 * Leads a role from one rebirth level to the next by the tasks of its present level. Task states
 * aren't stored but worked out from deeds, claims and the pill each time they are needed, and a
 * deed that changes them is told to players who already know their tasks. Once all are claimed,
 * advancing sets the next level, clears the progress and tells tasks and attributes anew.
 */
import * as messages from "../../src/modules/born/messages";
import { BornCfg } from "../../src/modules/config/BornCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM, REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { strengthens, tellAttributes } from "./attributes";
import { give, hasRoom, spend } from "./bag";
import { doneSince, onDeed } from "./deeds";
import { isFunctionOpen } from "./functions";
import { growth } from "./player";

const { UNDER_WAY, DONE, CLAIMED } = messages;

/** What tasks ask for, by their kinds. */
const AIMS = ["level", "gates", "kill", "strengthening"] as const;
const KILLS = "kill";
const REBIRTH = 26;
const GAINED_BY_TASK = 4;

/** What the role has done for the next level. Kills count from the day of the last one. */
const progress = rolePart("born", () => ({ claimed: [] as number[], isHelped: false, killsBefore: 0 }));

strengthens((player) => BornCfg.instance.getCfgByLv(growth(player).rebirth)?.attrs ?? []);

/**
 * A missing or zero amount counts as 1, so no task is done before anything has happened.
 */
const neededFor = (taskId: number): number => DataCfg.getCfgById("era_task", taskId)?.aim[1] || 1;

function nodeOf(player: Player, taskId: number): messages.EraNode {
  const [kind = 0] = DataCfg.getCfgById("era_task", taskId)?.aim ?? [];
  const needed = neededFor(taskId);
  const { claimed, isHelped, killsBefore } = progress(player);
  const aim = AIMS[kind] ?? "";
  // The count stops at what is needed: 14 of 10 shows as 10. Only kills leave out what came before
  // this level; the other aims count in full.
  const done = isHelped ? needed : Math.min(needed, doneSince(player, aim, aim === KILLS ? killsBefore : 0));
  return [taskId, claimed.includes(taskId) ? CLAIMED : done >= needed ? DONE : UNDER_WAY, done];
}

/** The last level asks for nothing more. */
function nodesOf(player: Player): messages.EraNode[] {
  const { rebirth } = growth(player);
  const isLast = BornCfg.instance.getNextLv(rebirth) === null;
  return isLast ? [] : (BornCfg.instance.getCfgByLv(rebirth)?.tasks ?? []).map((id) => nodeOf(player, id));
}

/** What the player was last told of his tasks. */
const known = new WeakMap<Player, string>();

/**
 * Flattens the nodes into one string that can be compared: [[1, 2, 5], [2, 0, 0]] becomes
 * "1,2,5,2,0,0".
 */
const newsOf = (player: Player): string => nodesOf(player).join();

function infoOf(player: Player): messages.EraInfo {
  // Both messages with task states are built here, so known keeps in step with what the client
  // has.
  known.set(player, newsOf(player));
  return [growth(player).rebirth, nodesOf(player)];
}

const tell = (player: Player): void => player.send(messages.eraChanged, infoOf(player));

onDeed.push((player) => {
  // Kills beyond the needed number don't change the string, so they send nothing.
  if (known.has(player) && known.get(player) !== newsOf(player)) tell(player);
});

answer(messages.askEraInfo, (player) => player.send(messages.eraInfo, infoOf(player)));

answer(messages.claimEraTask, (player, [taskId]) => {
  player.send(messages.eraTaskClaimed, [claim(player, taskId)]);
});

function claim(player: Player, taskId: number): number {
  const node = nodesOf(player).find(([id]) => id === taskId);
  const rewards = DataCfg.getCfgById("era_task", taskId)?.rewards ?? [];
  // A claimed task is no longer DONE, which keeps its reward from being given twice.
  if (node?.[1] !== DONE || !isFunctionOpen(player, REBIRTH)) return REFUSED;
  if (!hasRoom(player, rewards)) return NO_ROOM;
  progress(player).claimed.push(taskId);
  give(player, rewards, GAINED_BY_TASK);
  tell(player);
  return 0;
}

answer(messages.takePill, (player) => player.send(messages.pillTaken, [help(player)]));

/**
 * Refused when no task is under way, so a pill isn't spent in vain. The tasks it completes still
 * have to be claimed one by one.
 */
function help(player: Player): number {
  const { pill = [] } = BornCfg.instance.getCfgByLv(growth(player).rebirth) ?? {};
  const isOpen = isFunctionOpen(player, REBIRTH) && nodesOf(player).some(([, state]) => state === UNDER_WAY);
  if (!isOpen || pill.length === 0) return REFUSED;
  if (!spend(player, pill)) return TOO_FEW;
  progress(player).isHelped = true;
  tell(player);
  return 0;
}

answer(messages.advance, (player) => player.send(messages.advanced, [rise(player)]));

function rise(player: Player): number {
  const next = BornCfg.instance.getNextLv(growth(player).rebirth);
  // At the last level there are no tasks and this holds for an empty list, so next has to be
  // tested as well.
  const isReady = nodesOf(player).every(([, state]) => state === CLAIMED);
  if (next === null || !isReady || !isFunctionOpen(player, REBIRTH)) return REFUSED;
  growth(player).rebirth = next;
  // The present number of kills becomes the new starting point. All this comes before tell, which
  // works out the tasks of the new level from it.
  Object.assign(progress(player), { claimed: [], isHelped: false, killsBefore: doneSince(player, KILLS) });
  tell(player);
  tellAttributes(player);
  return 0;
}

/** Of his four tasks two are over, one waits for its claim, and the kills are still to be done. */
veteran((player) => {
  growth(player).rebirth = 203;
  const tasks = BornCfg.instance.getCfgByLv(203)?.tasks ?? [];
  // Only the claims are set here; the states of the other two tasks follow from the player's
  // deeds.
  progress(player).claimed.push(...tasks.slice(0, 2));
});
