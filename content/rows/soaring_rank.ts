import { BY_POINTS_FROM, rankedLines as lines } from "../../src/modules/sprint_rank/types";
import { activityRows } from "../plan/activities";
import { BOUND_INGOT_OF_GRADE, gradeBrings, gradesUpTo, rankedLines } from "../rankedLines";
import type { Content } from "../table";

const BOUND_INGOT = 90240001;
const CHOSEN_GEM = 31850001;
const PLACES = 50;
const MODEL = 1;
/** The points that each grade asks for, the best first. */
const SCORES = [2000, 1000, 500, 200];
const FIRST_TASK = 1001;
const TASKS = [100, 500, 1500, 4000];

const rows = rankedLines.flatMap((line) =>
  gradesUpTo(PLACES).map((range, grade) => ({
    type: line.type,
    grade,
    score: SCORES[grade] ?? 0,
    rewards: gradeBrings(line, grade, [
      [BOUND_INGOT, BOUND_INGOT_OF_GRADE[grade] ?? 0],
      [CHOSEN_GEM, 8 - 2 * grade],
    ]),
    exteriorId: line.exteriorId,
    funcId: line.funcId,
    entryKind: MODEL,
    range,
    scoreItem: line.material,
    floats: 1,
    tip: `前${range[1]}名可得<span style='color:#ffd592'>${grade === 0 ? "绝世外观" : "进阶材料"}</span>`,
  })),
);

export default {
  ...activityRows({ 164: {} }),
  feisheng_rank: rows,
  soaring_task: TASKS.map((target, i) => ({
    id: FIRST_TASK + i,
    target: [target],
    rewards: [
      [BOUND_INGOT, 50 * (i + 1)],
      [CHOSEN_GEM, i + 1],
    ],
  })),
  rank_type: rankedLines.map(({ type }) => ({ id: BY_POINTS_FROM + type, name: `积分${lines[type]?.name ?? ""}` })),
  rank_email: rows.map(({ type, range, score, rewards }) => ({
    ...{ rankType: BY_POINTS_FROM + type, rankRange: range, rankCondition: score, rewards },
  })),
} satisfies Content;
