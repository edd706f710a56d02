import type { RowOf } from "../../../content/table";
import { MarriageModel } from "../marriage/MarriageModel";
import { PassTokenCtrl } from "./PassTokenCtrl";
import { PassTokenModel } from "./PassTokenModel";
import { isWeeklyReward, type Pass, passes } from "./passes";

/** How the windows of one month pass differ from those of the other. */
export interface PassFace {
  readonly pass: Pass;
  readonly windows: {
    readonly tasks: number;
    readonly activation: number;
    readonly purchase: number;
    readonly preview: number;
  };
  readonly ground: string;
  /** Shown where it is activated. */
  readonly picture: string;
  readonly rules: number;
  /** What its grand prize is. */
  readonly prize: string;
  /** The tabs of its tasks. */
  readonly tasks: readonly [string, string, string];
  /** The tab that shows a task. */
  readonly tabOf: (task: RowOf<"pass_task">) => number;
  /** Does what only its owners can do; the others are shown where to look. */
  allow(run: () => void): void;
}

export const faces = {
  soaring: {
    pass: passes.soaring,
    windows: { tasks: 902324, activation: 574, purchase: 902325, preview: 902326 },
    ground: "marriageToken/bg_feisheng.jpg",
    picture: "marriageToken/img_feisheng.jpg",
    rules: 23107,
    prize: "绝世外观",
    tasks: ["每日任务", "长期任务", "每周福利"],
    tabOf: (task) => (isWeeklyReward(task) ? 3 : task.cycle === 1 ? 1 : 2),
    allow: (run) => run(),
  },
  marriage: {
    pass: passes.marriage,
    windows: { tasks: 711, activation: 712, purchase: 713, preview: 714 },
    ground: "marriageToken/bg_jinling.jpg",
    picture: "marriageToken/img_jihuo.jpg",
    rules: 20098,
    prize: "绝版福娃",
    tasks: ["每日任务", "每周任务", "情缘任务"],
    tabOf: ({ cycle }) => cycle,
    allow(run) {
      if (MarriageModel.instance.checkMarriage()[0]) run();
    },
  },
} satisfies Readonly<Record<string, PassFace>>;

export const faceOf = (passId: number): PassFace => (passId === passes.soaring.id ? faces.soaring : faces.marriage);

/** Claims all levels at once, whichever column was tapped. */
export function claimLevels(passId: number): void {
  faceOf(passId).allow(() => {
    if (PassTokenModel.instance.levelDataOf(passId)) PassTokenCtrl.instance.ReqMonthPassLevelAward(passId);
  });
}
