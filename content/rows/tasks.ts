import { BOUND_INGOT, COPPER, EXPERIENCE } from "../../src/modules/player/currencies";
import { STRENGTHENING_STONE } from "../plan/economy";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

/** What a task of the story brings, by its place in the story. */
const taskBrings = (place: number): Item[] => [
  [EXPERIENCE, 40 + 30 * place ** 2],
  [COPPER, 1000 + 500 * place],
  [STRENGTHENING_STONE, 2 + place],
  ...(place % 3 === 2 ? [[BOUND_INGOT, 10 + 5 * place] as const] : []),
];

const [LEVEL, GATE, KILLS] = [1, 2, 33];
const GATES = 46;
/** A kill that names a scene asks for the lord who lives there. */
const PALACE = 1101;
const GUIDED_HOME = 2122;

interface Task {
  readonly name: string;
  readonly desc: string;
  readonly asks: readonly [kind: number, ...params: number[]];
  readonly funcId?: number;
}

const kill = (count: number, name: string): Task => ({ name, desc: `击败${count}只墓中凶物`, asks: [KILLS, count] });
const pass = (gate: number, name: string): Task => ({
  name,
  desc: `通关第${gate}关`,
  asks: [GATE, gate],
  funcId: GATES,
});
const rise = (level: number, name: string): Task => ({ name, desc: `角色达到${level}级`, asks: [LEVEL, level] });

/** The client knows this one by its number: those before it count from the start, all others go on from here. */
const firstHome: Task = { name: "首领之家", desc: "在首领之家击败一名首领", asks: [KILLS, 1, GUIDED_HOME] };
const FIRST_HOME = 1_000_860;
const idOf = (place: number, home: number): string =>
  `m${place < home ? 1_000_010 + 10 * place : FIRST_HOME + 10 * (place - home)}`;

const story: readonly Task[] = [
  kill(3, "初入青铜谷"),
  pass(1, "沙海之门"),
  kill(10, "墓道清扫"),
  pass(3, "门后的回声"),
  rise(6, "磨砺筋骨"),
  pass(5, "守陵兽的秘密"),
  kill(20, "再清墓道"),
  rise(10, "小有所成"),
  pass(10, "青铜甬道"),
  {
    name: "夜探幽冥地宫",
    desc: "在幽冥地宫清掉守卫，击败现身的墓主",
    asks: [KILLS, 1, PALACE],
  },
  rise(15, "渐入佳境"),
  pass(15, "甬道尽头"),
  kill(40, "陶俑围城"),
  rise(20, "名动倒斗行"),
  pass(20, "悬魂梯"),
  kill(50, "虫潮退散"),
  pass(25, "暗河渡口"),
  rise(28, "一方豪侠"),
  firstHome,
  pass(30, "水银暗河"),
  pass(35, "俑阵外围"),
  pass(40, "万俑坑"),
  rise(40, "宗师之名"),
  pass(50, "锁龙井"),
  pass(60, "玉棺殿"),
  pass(80, "长明灯阵"),
  pass(100, "帝陵前殿"),
];

const daily: Task = { name: "巡墓", desc: "击败100只墓中凶物", asks: [KILLS, 100] };
const all: readonly Task[] = [...story, daily];

export default {
  erorr_code: [{ code: 11042, text: "任务尚未完成" }],
  task: all.map((task, place) => {
    const { name, desc, asks, funcId = 0 } = task;
    const [kind, ...params] = asks;
    const home = all.indexOf(firstHome);
    // The detour brings no experience, so the pace of the main road is as if it weren't there.
    const rewards = taskBrings(place > home ? place - 1 : place);
    return {
      id: idOf(place, home),
      name: `【${place < story.length ? "主线" : "日常"}】${name}`,
      desc,
      conditions: [[kind, params]] as [number, number[]][],
      funcId,
      rewards: task === firstHome ? rewards.filter(([item]) => item !== EXPERIENCE) : rewards,
    };
  }),
} satisfies Content;
