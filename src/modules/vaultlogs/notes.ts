/*
 * Turns adventure events and anecdotes into one Note shape, so a row or a dialog can show either
 * without knowing the message it came from. Texts, picture and rewards come from config tables,
 * progress and state from the message. The param leads back to the source and tells its kind.
 */
import { DataCfg } from "../config/DataCfg";
import { type AdventureEvent, type Anecdote, CLAIMED, READY } from "./messages";
import { VaultLogsModel } from "./VaultLogsModel";

export type NoteParam = readonly [subject: AdventureEvent, kind: "qiwen"] | readonly [taskId: number, kind: "yishi"];

/** An adventure or an anecdote as it is shown, wherever that is. */
export interface Note {
  readonly param: NoteParam;
  readonly name: string;
  readonly desc: string;
  readonly picture: string;
  readonly rewards: readonly (readonly [itemId: number, count: number])[];
  /** When it ends; 0 when nothing runs. */
  readonly time: number;
  readonly done: number;
  readonly need: number;
  readonly isReady: boolean;
  readonly isClaimed: boolean;
  /** The level of the tomb that brings it; 0 when it is there. */
  readonly lockedUntil: number;
}

export function noteOfEvent(event: AdventureEvent): Note {
  const [, , childId, time, ready, done, need] = event;
  const { name = "", desc = "", picture = "", rewards = [] } = DataCfg.getCfgById("adventure_child", childId) ?? {};
  const state = { isReady: ready === 1, isClaimed: false, lockedUntil: 0 };
  return { param: [event, "qiwen"], name, desc, picture, rewards, time, done, need, ...state };
}

export function noteOfAnecdote([id, done, state, time]: Anecdote): Note | null {
  // Without a row there is no note, so callers have to handle null; noteOfEvent falls back to
  // empty texts instead.
  const row = DataCfg.getCfgById("adventure_strange_task", id);
  if (!row) return null;
  const { name, desc, picture, rewards, need, unlockLevel } = row;
  // The unlock level itself still counts as locked: with currentLayer 6, an unlockLevel of 6 is
  // locked and one of 5 is open.
  const isLocked = VaultLogsModel.instance.currentLayer <= unlockLevel;
  const states = { isReady: state === READY, isClaimed: state === CLAIMED, lockedUntil: isLocked ? unlockLevel : 0 };
  return { param: [id, "yishi"], name, desc, picture, rewards, time, done, need, ...states };
}
