import type { Content } from "../table";

type Monster = readonly [
  name: string,
  model: number,
  level: number,
  speed: number,
  drop: number,
  lines?: readonly string[],
];

const STRENGTHENING_STONE = 10120001;
const COPPER_BAG = 20120001;
const BURIED_CHEST = 31950001;

/** From the edge of the first tomb to its deepest hall. */
const monsters: readonly Monster[] = [
  ["墓道硕鼠", 3001, 1, 130, STRENGTHENING_STONE],
  ["青鳞墓蛇", 3002, 4, 120, STRENGTHENING_STONE],
  ["流窜盗匪", 3003, 8, 140, COPPER_BAG],
  ["守墓陶俑", 3004, 13, 110, STRENGTHENING_STONE],
  ["噬玉甲虫", 3005, 19, 120, STRENGTHENING_STONE],
  ["引魂灯鬼", 3006, 26, 130, COPPER_BAG],
  ["青铜傀儡", 3007, 34, 110, STRENGTHENING_STONE],
  ["镇陵石狮", 3008, 43, 140, COPPER_BAG],
];
const bosses: readonly Monster[] = [
  ["守陵兽", 3101, 10, 110, BURIED_CHEST, ["擅闯陵寝者，死！", "把东西放下！"]],
  ["青铜将军", 3102, 30, 120, BURIED_CHEST, ["千年了，终于有人来了。", "吾王长眠之地，岂容尔等放肆！"]],
];

/** Ids tell what a monster is: 101 and a number for ordinary ones, 102 for bosses. */
const idOf = (isBoss: boolean, i: number): number => (isBoss ? 10_200_001 : 10_100_001) + i;

const rows = [
  ...monsters.map((monster, i) => ({ monster, id: idOf(false, i), boss: 0 })),
  ...bosses.map((monster, i) => ({ monster, id: idOf(true, i), boss: 1 })),
];

export default {
  monster: rows.map(({ monster: [name, , level, speed, drop], id, boss }) => ({
    id,
    name,
    level,
    bossType: boss,
    life: Math.round((60 + 45 * level) * (boss ? 18 : 1)),
    attack: Math.round((boss ? 24 : 11) + (boss ? 8 : 3.4) * level),
    defence: 2 * level,
    speed,
    exp: Math.round((8 + 2.2 * level ** 1.3) * (boss ? 20 : 1)),
    copper: (20 + 6 * level) * (boss ? 20 : 1),
    drops: [[drop, 1, boss ? 10_000 : 1500]],
  })),
  monster_res: rows.map(({ monster: [name, model, level, , , lines = []], id, boss }) => ({
    id,
    kind: boss,
    name,
    reach: boss ? 200 : 120,
    model,
    lines,
    icon: boss ? model : 0,
    level,
    lifeLayers: boss ? 4 : 1,
    hasEntryShow: boss,
    scale: 1,
  })),
} satisfies Content;
