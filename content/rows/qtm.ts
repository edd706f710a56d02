import type { Content } from "../table";

const [FIGHTS, COUNTS] = [1, 2];
const UNITS = 31_000_000;
const [FORECOURT, HALL] = [2363, 2364];
const [BITE, PALM] = [91010001, 80010001];

/** Who fights there: [name, model]. Things that count stand in the order of their operators. */
const foes = {
  rat: ["墓道硕鼠", 3001],
  snake: ["青鳞墓蛇", 3002],
  thief: ["盗洞匪徒", 3003],
  clay: ["守门陶俑", 3004],
  scarab: ["噬玉甲虫", 3005],
  ghost: ["引魂灯鬼", 3006],
  puppet: ["青铜傀儡", 3007],
  lion: ["镇门石狮", 3008],
  beast: ["守陵兽", 3101],
  general: ["青铜将军", 3102],
} as const;
type Foe = keyof typeof foes;
const kinds = Object.keys(foes) as readonly Foe[];
const isBoss = (foe: Foe): boolean => foe === "beast" || foe === "general";
const occOf = (foe: Foe): number => UNITS + 1 + kinds.indexOf(foe);

const signs = "+-×÷";
const things = [
  ["聚灵鼎", 4041],
  ["噬力碑", 4042],
  ["倍灯", 4043],
  ["断柱", 4044],
] as const;
const thingOf = (operator: number): number => UNITS + 900 + operator;

/** A number that fights, or a sign and a number; where it stands; the place in this list of who must go before. */
type Unit = readonly [
  number: number | string,
  column: number,
  row: number,
  foe?: Foe,
  after?: number,
  trigger?: number,
];

interface Level {
  readonly hero: number;
  readonly born: readonly [column: number, row: number];
  readonly units: readonly Unit[];
}

/** What falls brings the hero: [type, parameters]. */
const [SWORD, ROBE, WINGS, FRIEND, HALBERD, SWORDSMAN] = [1, 2, 3, 4, 5, 6];
const triggers = [
  [2, [32001]],
  [1, [33003]],
  [3, [34003]],
  [4, [4101, PALM]],
  [2, [32003]],
  [4, [4102, PALM]],
] as const;

/**
 * The last unit of a level is its boss. Multiply late, divide early: the order is the game. All stand within 8 columns of
 * the middle, where the view shows them from side to side; it goes up and down with the hero, and in the first two levels
 * he sees the next one from wherever he is.
 */
const levels: readonly Level[] = [
  {
    hero: 5,
    born: [32, 47],
    units: [
      [3, 27, 38, "rat"],
      [7, 36, 33, "clay", 0],
      [14, 32, 22, "beast", 1],
    ],
  },
  {
    hero: 4,
    born: [32, 47],
    units: [
      [3, 27, 41, "rat", undefined, SWORD],
      ["+5", 36, 40],
      [10, 32, 31, "snake", 0],
      [21, 32, 20, "beast", 2],
    ],
  },
  {
    hero: 6,
    born: [32, 49],
    units: [
      [5, 24, 43, "thief"],
      ["×2", 40, 42],
      [9, 24, 33, "clay"],
      [18, 40, 31, "lion", 0, ROBE],
      [45, 32, 19, "general", 3],
    ],
  },
  {
    hero: 9,
    born: [32, 50],
    units: [
      ["÷2", 32, 41],
      [5, 24, 44, "rat"],
      [9, 40, 44, "scarab", undefined, FRIEND],
      ["×3", 24, 33, undefined, 0],
      [20, 40, 33, "puppet", 1],
      [57, 32, 20, "general", 4],
    ],
  },
  {
    hero: 12,
    born: [32, 52],
    units: [
      [6, 24, 46, "snake"],
      ["-10", 40, 46],
      [12, 32, 42, "ghost"],
      ["×2", 40, 35, undefined, 1],
      [24, 24, 35, "puppet", 2, HALBERD],
      [30, 32, 29, "lion", 0],
      [113, 32, 18, "general", 4],
    ],
  },
  {
    hero: 20,
    born: [32, 52],
    units: [
      [10, 24, 47, "thief"],
      ["÷2", 40, 47],
      ["×3", 40, 38, undefined, 1],
      [18, 32, 42, "scarab", undefined, SWORDSMAN],
      [40, 24, 37, "puppet", 3, WINGS],
      ["×2", 24, 27, undefined, 4],
      ["-50", 40, 28, undefined, 4],
      [175, 32, 17, "general", 6],
    ],
  },
];

const units = levels.flatMap(({ units: list }, at) =>
  list.map(([number, column, row, foe, after, trigger], i) => {
    const idOf = (place: number): number => UNITS + (at + 1) * 1000 + place + 1;
    const operator = typeof number === "string" ? signs.indexOf(number[0] ?? "") + 1 : 0;
    return {
      id: idOf(i),
      levelId: at + 1,
      type: operator > 0 ? COUNTS : FIGHTS,
      pos: [column, row],
      operator,
      occ: operator > 0 ? thingOf(operator) : occOf(foe ?? "rat"),
      fight: typeof number === "string" ? Number(number.slice(1)) : number,
      preCondition: after === undefined ? [] : [idOf(after)],
      trigger: trigger ? [trigger] : [],
      monsterSkill: operator > 0 ? 0 : BITE,
      boss: i === list.length - 1 ? 1 : 0,
      showCoffin: i === list.length - 1 && at > 0 ? 1 : 0,
    };
  }),
);

export default {
  qtm_scene: levels.map(({ hero, born }, i) => ({
    levelId: i + 1,
    mapId: i < 3 ? FORECOURT : HALL,
    defaultSkin: [0, 101, 0],
    fight: hero,
    born,
  })),
  qtm_monster: units,
  qtm_trigger: triggers.map(([type, param], i) => ({ id: i + 1, type, param })),
  monster_res: kinds.map((foe) => ({
    id: occOf(foe),
    name: foes[foe][0],
    model: foes[foe][1],
    kind: isBoss(foe) ? 1 : 0,
    scale: isBoss(foe) ? 1 : 1.35,
  })),
  npc: things.map(([name, model], i) => ({ id: thingOf(i + 1), name, model, scale: 1.2 })),
  // The hero's blows, one after the other.
  skill: [8001, 8002, 8003, 8004, 8005].map((id) => ({ id: id * 10_000 + 1, name: "破门式", kind: 2, cd: 600 })),
  skill_effect: [8001, 8002, 8003, 8004, 8005].map((id) => ({ id: id * 10_000, effects: [6], lifeKind: 1 })),
} satisfies Content;
