import { WindowManager } from "../core/WindowManager";
import { PlayerModel } from "../player/PlayerModel";
import { GuideModel } from "./GuideModel";

interface Condition {
  readonly holds: (parameter: number) => boolean;
  /** What may have changed it. */
  readonly events: readonly string[];
}

/** What several kinds of triggers and completions ask: features that keep count of it register theirs. */
const progress = {
  level: (n: number): boolean => PlayerModel.instance.level >= n,
  guide: (id: number): boolean => GuideModel.instance.isGuideComplete(id),
  taskComplete: (_id: number): boolean => false,
  taskInProgress: (_id: number): boolean => false,
  taskCurrent: (_id: number): boolean => false,
  gate: (_level: number): boolean => false,
  bronzeKill: (_n: number): boolean => false,
};

export function registerGuideProgress(owned: Partial<typeof progress>): void {
  Object.assign(progress, owned);
}

/** Triggers by kind; 5 asks for a living target and is tested with the step itself. */
export const TARGET_THERE = 5;
export const triggers: Readonly<Record<number, Condition>> = {
  1: { holds: (n) => progress.level(n), events: ["PLAYER_UPDATE_LEVEL"] },
  2: { holds: (n) => progress.guide(n), events: [] },
  3: { holds: (n) => progress.taskComplete(n), events: ["TASK_UPDATED"] },
  4: { holds: (n) => progress.gate(n), events: ["MISSION_UPDATE_LV"] },
  [TARGET_THERE]: { holds: () => true, events: ["GUIDE_REGISTE_UI"] },
  6: { holds: (n) => progress.taskInProgress(n), events: ["TASK_UPDATED"] },
  7: { holds: (n) => progress.taskCurrent(n), events: ["TASK_UPDATED"] },
  8: { holds: (n) => progress.bronzeKill(n), events: ["QTM_KILL_MONSTER"] },
};

interface Completion {
  /** `kind` is that of the event that asks, or -1. */
  readonly holds: (parameter: number, kind: number, value: unknown) => boolean;
  readonly event: string | null;
}

export const completions: Readonly<Record<number, Completion>> = {
  1: { holds: (n, kind, value) => kind === 1 && value === n, event: "GUIDE_CLICK_TARGET" },
  2: { holds: (_, kind) => kind === 2, event: "GUIDE_CD_COMPLETE" },
  3: { holds: (n) => progress.level(n), event: "PLAYER_UPDATE_LEVEL" },
  4: { holds: (n) => progress.guide(n), event: null },
  5: { holds: (n) => progress.taskComplete(n), event: "TASK_UPDATED" },
  6: { holds: (n) => progress.gate(n), event: "MISSION_UPDATE_LV" },
  7: { holds: (n) => !WindowManager.instance.isOpened(n), event: "PANEL_CLOSE" },
  8: { holds: (n) => progress.taskInProgress(n), event: "TASK_UPDATED" },
  9: { holds: (_, kind) => kind === 9, event: "JOY_STICK" },
  10: { holds: (_, kind, value) => kind === 10 && value === true, event: "CAMERA_MOVE" },
};
