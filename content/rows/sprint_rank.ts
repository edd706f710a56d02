import { BY_POWER_FROM, rankedLines as lines, sprintPages } from "../../src/modules/sprint_rank/types";
import { wayIcons } from "../pictures/ways";
import { activityRows } from "../plan/activities";
import { BOUND_INGOT_OF_GRADE, gradeBrings, gradesUpTo, rankedLines } from "../rankedLines";
import type { Content } from "../table";

const BOUND_INGOT = 90240001;
const CHOSEN_GEM = 31850001;
const PLACES = 20;
/** Each type has two days, one after the other. */
const openDayOf = (type: number): number => 2 * type - 1;
/** What the grades ask for, from the best: so many times what the last one does. */
const FLOORS = [8, 4, 2, 1];
const [GATES, SHOP, PAYING] = [1, 2401, 2402];
const MODEL = 1;
/** The task of the spirits counts their power, the first place still asks for a rank. */
const [SPIRITS, SPIRITS_RANK] = [7, 3];
const grades = gradesUpTo(PLACES);

const rows = rankedLines.flatMap((line) =>
  grades.map((range, grade) => ({
    type: line.type,
    openDay: openDayOf(line.type),
    grade,
    floor: line.floor * (FLOORS[grade] ?? 1),
    rewards: gradeBrings(line, grade, [
      [BOUND_INGOT, BOUND_INGOT_OF_GRADE[grade] ?? 0],
      [CHOSEN_GEM, 8 - 2 * grade],
    ]),
    showId: line.exteriorId,
    showKind: MODEL,
    exteriorId: line.exteriorId,
    entryKind: MODEL,
    funcId: line.funcId,
    floats: 1,
    ways: [SHOP, PAYING, GATES],
    entryFloats: 1,
    range,
    tip: `前${range[1]}名可得<span style='color:#ffd592'>${grade === 0 ? "绝世外观" : "进阶材料"}</span>`,
    level: line.type === SPIRITS ? SPIRITS_RANK : line.task[1] + 1,
    titleId: line.titleId,
    pushItems: [line.material],
  })),
);

export default {
  ...activityRows({
    125: {},
    138: {},
    132: {},
    133: {},
    134: {},
    135: {},
    136: {},
    137: {},
    902401: {},
  }),
  sprint_rank: rows,
  sprint_rank_task: rankedLines.slice(0, sprintPages.length).map(({ type, task: [name, target], material }) => ({
    id: 100 * type + 1,
    type,
    name,
    target: [target],
    rewards: [
      [material, 50],
      [BOUND_INGOT, 100],
      [CHOSEN_GEM, 1],
    ],
  })),
  // Letters go by the same places as the list.
  rank_type: rankedLines.map(({ type }) => ({ id: BY_POWER_FROM + type, name: lines[type]?.name ?? "" })),
  rank_email: rows.map(({ type, range, floor, rewards }) => ({
    rankType: BY_POWER_FROM + type,
    rankRange: range,
    rankCondition: floor,
    rewards,
  })),
  get_way: [
    { id: SHOP, icon: wayIcons.shop, text: "商城", target: [75] },
    { id: PAYING, icon: wayIcons.paying, text: "特惠礼包", target: [902101] },
  ],
  blend: [{ id: 56007, note: "冲榜与积分冲榜：领先不足此比例时提示", numbers: [0.1, 0.1] }],
} satisfies Content;
