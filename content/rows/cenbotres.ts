/*
 * Lays out two runs of daily tasks, one of seven days and one of eight that follows on day 8.
 * eventOf makes both from the same tasks and milestones: finished tasks carry points, and the
 * milestones are nodes at sums of points. The ids of the two runs stay apart because each begins
 * with its function.
 */
import { activityRows } from "../plan/activities";
import type { Content } from "../table";

/**
 * These ids name the activities and also open each row id: 410 gives 4100001 for the first
 * milestone and 4100101 for the first task of its first day.
 */
const [FIRST, SECOND] = [410, 474];
const [KEY, TICKET, GEM, STONE, SCROLL, COPPER_BAG, REFINING] = [
  18242501, 18242511, 31850001, 10120001, 20230001, 20130001, 10240001,
];
/**
 * Seven tasks a day make 70 points, so the runs hold 490 and 560. The last milestone, at 400, can
 * be reached with some tasks left undone.
 */
const POINTS = 10;
/**
 * Types of the daily tasks; milestones carry type 0 and day 0 instead.
 */
const [HUNTING, FIGHTING, GROWING] = [1, 2, 3];

/** What every day asks for, more from day to day: the first number, and what each further day adds. */
const tasks = [
  [HUNTING, "活动期间寻宝{0}次", "hunt", 1, 8, [KEY, 1], 92],
  [HUNTING, "活动期间寻访{0}次", "draw", 1, 6, [TICKET, 1], 391],
  [FIGHTING, "活动期间击败{0}只怪物", "kill", 100, 400, [STONE, 20], 46],
  [FIGHTING, "活动期间击败{0}名首领", "boss", 1, 3, [COPPER_BAG, 2], 61],
  [FIGHTING, "活动期间通关副本{0}次", "copy", 1, 3, [SCROLL, 2], 341],
  [GROWING, "活动期间强化装备{0}次", "strengthen", 5, 15, [REFINING, 1], 17],
  [GROWING, "活动期间熔炼{0}件装备", "smelt", 10, 40, [STONE, 20], 900800],
] as const;

const milestones: readonly (readonly [points: number, itemId: number, count: number])[] = [
  [50, COPPER_BAG, 10],
  [120, KEY, 5],
  [200, GEM, 3],
  [300, TICKET, 10],
  [400, GEM, 10],
];

/** Ids begin with the function; the last two digits are those of the task. */
const eventOf = (func: number, firstDay: number, days: number) => [
  ...milestones.map(([points, itemId, count], i) => ({
    id: func * 10_000 + i + 1,
    day: 0,
    func,
    type: 0,
    nodes: [[0, [points]] as const],
    award: [[itemId, count] as const],
  })),
  ...Array.from({ length: days }, (_, n) => n).flatMap((n) =>
    tasks.map(([type, text, deed, first, more, [itemId, count], jump], i) => {
      // Here n counts from 0 within the run, so the second run starts easy again. On its last day,
      // n = 7, "boss" needs 1 + 7 * 3 = 22, and the award is 2 * (1 + 3) = 8 bags under id
      // 4740804.
      const need = first + n * more;
      return {
        id: func * 10_000 + (n + 1) * 100 + i + 1,
        day: firstDay + n,
        func,
        type,
        deed,
        jump: [jump],
        nodes: [[0, [need]] as const],
        name: text.replace("{0}", `${need}`),
        points: POINTS,
        award: [[itemId, count * (1 + Math.floor(n / 2))] as const],
      };
    }),
  ),
];

export default {
  ...activityRows({
    [FIRST]: { place: 17, uiName: "btn_qirixunbao.png" },
    [SECOND]: { place: 18, uiName: "btn_banyuexunbao.png" },
  }),
  cenbo_sevenday: [...eventOf(FIRST, 1, 7), ...eventOf(SECOND, 8, 8)],
} satisfies Content;
