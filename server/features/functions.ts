import { ActionOpenCfg } from "../../src/modules/config/ActionOpenCfg";
import {
  type ActivityRow,
  askFunctionEffect,
  type EffectProgress,
  functionEffect,
} from "../../src/modules/funcOpen/messages";
import type { Player } from "../game/Player";
import { answer } from "../game/requests";
import { growth, openDay } from "./player";

/**
 * How each activity stands for a player. Those of the plan run by the schedule; a feature whose activity has rules of its
 * own sets it here.
 */
export const runningActivities = new Map<number, (player: Player) => ActivityRow>();

const CLOSED_STATES = [0, 2];
export const isRunning = ([, , , state]: ActivityRow): boolean => !CLOSED_STATES.includes(state);

/** How far a role has come towards the effects of a function; the features behind them tell. */
export const effectProgress = new Map<number, (player: Player) => EffectProgress[]>();

/** What a role has reached, by the kinds of conditions that open functions. Features add what they keep count of. */
export const reached = new Map<number, (player: Player, value: number) => number>([
  [1, (player) => growth(player).level],
  [4, openDay],
  [6, (player) => Math.floor(growth(player).rebirth / 100)],
]);

/** Whether a role fulfils one of the groups of [kind, value]; kinds of conditions that nobody counts are never met. */
export function fulfils(player: Player, groups: readonly (readonly (readonly number[])[])[]): boolean {
  const isMet = ([type = 0, value = 0]: readonly number[]): boolean =>
    (reached.get(type)?.(player, value) ?? -1) >= value;
  return groups.length === 0 || groups.some((group) => group.every(isMet));
}

export function isFunctionOpen(player: Player, funcId: number): boolean {
  const row = ActionOpenCfg.instance.getCfgById(funcId);
  if (!row) return false;
  if (row.isActivity !== 1) return fulfils(player, row.openCond);
  const activity = runningActivities.get(funcId)?.(player);
  return !!activity && isRunning(activity);
}

answer(askFunctionEffect, (player, [funcId]) => {
  player.send(functionEffect, [funcId, effectProgress.get(funcId)?.(player) ?? []]);
});
