/*
 * Gives each numeric kind of trigger and completion in the step table a test of the player's
 * level, tasks, gate, windows or kills. Beside each test stands the event after which its answer
 * may differ, so a caller can listen for that event and then ask again. Both tables share the
 * small tests below, though their numbers differ: level is kind 1 as a trigger and kind 3 as a
 * completion.
 */
import type { GameEvent } from "../../base/GameEvents";
import { WindowManager } from "../core/WindowManager";
import { MissionModel } from "../mission/MissionModel";
import { PlayerModel } from "../player/PlayerModel";
import { qtmFacts } from "../qtm/facts";
import { TaskModel } from "../task/TaskModel";
import { GuideModel } from "./GuideModel";

/** Tasks are known by a text. */
type Parameter = number | string;

interface Condition {
  readonly holds: (parameter: Parameter) => boolean;
  /** What may have changed it. */
  readonly events: readonly GameEvent[];
}

const levelReached = (level: Parameter): boolean => PlayerModel.instance.level >= Number(level);
const guideComplete = (id: Parameter): boolean => GuideModel.instance.isGuideComplete(Number(id));
/**
 * The parameter is turned into text first, so 12 and "12" ask for the same task.
 */
const taskComplete = (id: Parameter): boolean => TaskModel.instance.isComplete(`${id}`);
const taskInProgress = (id: Parameter): boolean => TaskModel.instance.isInProgress(`${id}`);
/**
 * Reaching includes equality: parameter 5 holds at gate 5 and above.
 */
const gateReached = (gate: Parameter): boolean => MissionModel.instance.curLv >= Number(gate);

/** Triggers by kind; 5 asks for a living target and is tested with the step itself. */
export const TARGET_THERE = 5;
/**
 * An empty event list names no occasion to ask again.
 */
export const triggers: Readonly<Record<number, Condition>> = {
  1: { holds: levelReached, events: ["PLAYER_UPDATE_LEVEL"] },
  2: { holds: guideComplete, events: [] },
  3: { holds: taskComplete, events: ["TASK_UPDATED"] },
  4: { holds: gateReached, events: ["MISSION_UPDATE_LV"] },
  [TARGET_THERE]: { holds: () => true, events: ["GUIDE_REGISTE_UI"] },
  6: { holds: taskInProgress, events: ["TASK_UPDATED"] },
  7: { holds: (id) => TaskModel.instance.currentTaskId === id, events: ["TASK_UPDATED"] },
  8: { holds: (count) => qtmFacts.hasKilled(Number(count)), events: ["QTM_KILL_MONSTER"] },
};

/**
 * Tests of lasting state ignore kind and value. Tests of a passing event compare the kind: a tap
 * on 71 holds for (71, 1, 71), but not for (71, -1, undefined).
 */
interface Completion {
  /** `kind` is that of the event that asks, or -1. */
  readonly holds: (parameter: Parameter, kind: number, value: unknown) => boolean;
  readonly event: GameEvent | null;
}

export const TAPPED = 1;
/** The step ends by itself; its parameter says after how many milliseconds. */
export const COUNTED_DOWN = 2;
/**
 * GuidePanel reads this from a row's first completion, and then shows the drag picture without
 * looking for a target.
 */
export const DRAGGED = 10;
export const completions: Readonly<Record<number, Completion>> = {
  [TAPPED]: { holds: (n, kind, value) => kind === TAPPED && value === n, event: "GUIDE_CLICK_TARGET" },
  [COUNTED_DOWN]: { holds: (_, kind) => kind === COUNTED_DOWN, event: "GUIDE_CD_COMPLETE" },
  3: { holds: levelReached, event: "PLAYER_UPDATE_LEVEL" },
  4: { holds: guideComplete, event: null },
  5: { holds: taskComplete, event: "TASK_UPDATED" },
  6: { holds: gateReached, event: "MISSION_UPDATE_LV" },
  7: { holds: (id) => !WindowManager.instance.isOpened(Number(id)), event: "PANEL_CLOSE" },
  8: { holds: taskInProgress, event: "TASK_UPDATED" },
  9: { holds: (_, kind) => kind === 9, event: "JOY_STICK" },
  [DRAGGED]: { holds: (_, kind, value) => kind === DRAGGED && value === true, event: "CAMERA_MOVE" },
};
