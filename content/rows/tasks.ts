import { BOUND_INGOT, COPPER, EXPERIENCE } from "../../src/modules/player/currencies";
import { STRENGTHENING_STONE } from "../plan/economy";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

/** From these places on tasks follow each other more closely, and each brings a smaller share of experience. */
const shareAt = (place: number): number => (place < 19 ? 1 : place < 27 ? 0.8 : 0.2);

/** What a task of the story brings, by its place in the story. */
const taskBrings = (place: number): Item[] => [
  [EXPERIENCE, Math.round((40 + 30 * place ** 2) * shareAt(place))],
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
  kill(20, "陶俑围城"),
  rise(20, "名动倒斗行"),
  pass(20, "悬魂梯"),
  kill(20, "虫潮退散"),
  pass(25, "暗河渡口"),
  rise(28, "一方豪侠"),
  firstHome,
  pass(30, "水银暗河"),
  pass(35, "俑阵外围"),
  rise(36, "宗师之名"),
  pass(40, "万俑坑"),
  pass(45, "俑将营"),
  pass(50, "锁龙井"),
  rise(50, "天下无双"),
  pass(55, "井底龙吟"),
  pass(60, "玉棺殿"),
  pass(65, "棺中来客"),
  rise(62, "一代传奇"),
  pass(70, "星图穹顶"),
  pass(75, "北斗倒悬"),
  pass(80, "长明灯阵"),
  pass(85, "灯灭之前"),
  pass(90, "九重回廊"),
  pass(95, "回廊尽头"),
  pass(100, "帝陵前殿"),
  pass(110, "归墟之门"),
  pass(120, "归墟深处"),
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
