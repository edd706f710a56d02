/*
 * Builds the rows that describe the rankings: their categories, types, milestone prizes and texts.
 * The list of own rankings feeds both rank_sign and rank_type, so a ranking added there appears in
 * each. The milestones are a separate list, joined to the rankings only by rankType.
 */
import { opens } from "../plan/opens";
import type { Content } from "../table";

const BOUND_INGOT = 90240001;
const COPPER = 90330001;
const RANKINGS = 901756;
/** Players hear of their places in the nine lines of growth by these numbers, too. */
const LAST_LINE = 9;
const [POWER, LEVEL, TOMB, TOWER, RUNE_TOWER] = [1, 2, 16777216, 2097152, 3145728];

/** [category, ranking, name, what stands before the value] */
const own = [
  [1, POWER, "战力", ""],
  [2, LEVEL, "等级", ""],
  [3, TOMB, "闯关", "关数："],
  [4, TOWER, "通天塔", "层数："],
  [5, RUNE_TOWER, "灵宝塔", "层数："],
  [44, 3, "帮会", ""],
] as const;

/**
 * Level is category 2 for server type 0, 102 for type 1 and 202 for type 2. Categories must stay
 * below 100, or the ids of two server types could meet.
 */
const category = (serverType: number, [id, rankType, name, label]: readonly [number, number, string, string]) => ({
  // Likes are counted by category: each window has its own.
  id: id + serverType * 100,
  serverType,
  rankType,
  name,
  label,
  funcId: rankType === POWER ? 0 : RANKINGS,
  showMyFight: rankType === POWER ? 1 : 0,
});

/**
 * The place in this list gives the hundreds of a row's id and the step its units: TOMB has 101 to
 * 104, LEVEL 301 and 302. Moving an entry therefore changes ids.
 */
const milestones = [
  [TOMB, [10, 30, 50, 80]],
  [TOWER, [20, 50]],
  [LEVEL, [50, 70]],
] as const;

export default {
  ...opens({ [RANKINGS]: { more: 2, uiName: "btn_paihang.png" }, 901760: {}, 901761: {}, 901762: {} }),
  rank_sign: [
    ...own.map((row) => category(0, row)),
    ...[1, 2].flatMap((serverType) => own.slice(0, 3).map((row) => category(serverType, row))),
  ],
  rank_top: milestones.flatMap(([rankType, values], i) =>
    values.map((value, step) => ({
      id: (i + 1) * 100 + step + 1,
      serverType: 0,
      rankType,
      value,
      isRank: 1,
      funcId: RANKINGS,
      award: [
        [BOUND_INGOT, 20 * (step + 1)],
        [COPPER, 5000 * (step + 1)],
      ] as const,
    })),
  ),
  rank_type: [
    ...own.map(([, id, name]) => ({ id, name, showChange: id <= LAST_LINE ? 1 : 0 })),
    ...[4, 5, 6, 7, 8, LAST_LINE].map((id) => ({ id, showChange: 1 })),
  ],
  blend: [{ id: 401, note: "帮会排行显示到第几名", numbers: [20] }],
  language: [
    { id: 10001, text: "你在#0#排行中的名次上升了" },
    { id: 10002, text: "你在#0#排行中的名次下降了" },
    // The rankings of these days, by their types.
    ...["伙伴", "座驾", "神武", "背饰", "天眼", "纹身", "通灵", "宠物", "时装"].map((text, i) => ({
      id: 100011 + i,
      text,
    })),
  ],
  erorr_code: [
    { code: 44301, text: "今日已点赞" },
    { code: 44302, text: "暂无可领取的奖励" },
    { code: 44303, text: "今日留言次数已用完" },
  ],
} satisfies Content;
