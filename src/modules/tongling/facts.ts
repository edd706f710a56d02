import { PsychicTaskCfg } from "../config/psychicTables";
import { PsychicCtrl } from "./PsychicCtrl";
import { PsychicModel } from "./PsychicModel";

/** The spirit companion, whose tasks are done on the days after the first login. */
export interface Companion {
  /** In their order: state 0 isn't reached, 1 waits to be claimed, 2 is claimed. */
  readonly unlockTasks: readonly { readonly progress: number; readonly need: number; readonly state: number }[];
  open(): void;
}

/** What others ask of the spirit companion. */
export const tonglingFacts = {
  /** Null before the server has told of its tasks. */
  companion(): Companion | null {
    const tasks = PsychicModel.instance.getTaskInfo;
    if (tasks.length === 0) return null;
    return {
      unlockTasks: tasks.map(([id, progress, state]) => {
        const [need = 0] = PsychicTaskCfg.instance.getById(id)?.condition ?? [];
        return { progress, need, state };
      }),
      open: () => PsychicCtrl.instance.Open(),
    };
  },
};
