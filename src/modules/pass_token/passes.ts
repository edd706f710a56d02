import type { RowOf } from "../../../content/table";
import type { PassLevel } from "./messages";

/** What tells one month pass from the other. */
export interface Pass {
  readonly id: number;
  /** Leads to it. */
  readonly funcId: number;
  /** How its texts call it. */
  readonly name: string;
  /** Begins the names of its red points. */
  readonly prefix: `${string}Token`;
  readonly update: "SOARING_TASK_UPDATE" | "MARRIAGE_TOKEN_UPDATA";
  /** Which of the three red points of tasks a finished task lights, by its cycle; 0 for none. */
  readonly taskPoint: (cycle: number, isActivated: boolean) => number;
  /** The weekly reward of who has activated the pass waits. */
  readonly hasWeeklyReward: (level: PassLevel, thisMonday: number) => boolean;
}

export const passes = {
  soaring: {
    id: 501001,
    funcId: 902323,
    name: "霁川金令",
    prefix: "soaringToken",
    update: "SOARING_TASK_UPDATE",
    taskPoint: (cycle) => (cycle === 1 ? 1 : 2),
    hasWeeklyReward: ([, , , isActivated, , , , takenAt], thisMonday) => isActivated && takenAt < thisMonday,
  },
  marriage: {
    id: 505001,
    funcId: 901754,
    name: "情缘金令",
    prefix: "marriageToken",
    update: "MARRIAGE_TOKEN_UPDATA",
    taskPoint: (cycle, isActivated) => (cycle === 2 && !isActivated ? 0 : cycle),
    hasWeeklyReward: () => false,
  },
} satisfies Readonly<Record<string, Pass>>;

/** It stands among the tasks, but asks for nothing but the gold token. */
export const isWeeklyReward = ({ deed }: RowOf<"pass_task">): boolean => deed === "";

export const passOf = (id: number): Pass | undefined => Object.values(passes).find((pass) => pass.id === id);
