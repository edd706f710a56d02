/*
 * Turns four short lists of monsters into full fighting and display rows. Each list is joined with
 * the factors of its rank, which also give it its id range, and all are put into one list. Both
 * tables are mapped from that list, so every monster has one row in each, under the same id.
 */
import type { Content } from "../table";

/**
 * Read by position further down, so a new field belongs at the end. Those without lines get an
 * empty list.
 */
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
/**
 * At level 10 the first one has (60 + 450) * 18 = 9180 life and 24 + 80 = 104 attack.
 */
const bosses: readonly Monster[] = [
  ["守陵兽", 3101, 10, 110, BURIED_CHEST, ["擅闯陵寝者，死！", "把东西放下！"]],
  ["青铜将军", 3102, 30, 120, BURIED_CHEST, ["千年了，终于有人来了。", "吾王长眠之地，岂容尔等放肆！"]],
];

/** The dead of the sunken palace. Its lords come out when enough of their guards have fallen; each wears a treasure. */
const PALACE = 1101;
/**
 * They reuse models of the ordinary monsters; the ids differ because the rank sets them.
 */
const guards: readonly Monster[] = [
  ["陪葬陶俑", 3004, 1, 110, STRENGTHENING_STONE],
  ["引路灯魂", 3006, 8, 130, STRENGTHENING_STONE],
  ["殉葬铜人", 3007, 16, 110, STRENGTHENING_STONE],
  ["噬棺玉虫", 3005, 25, 120, STRENGTHENING_STONE],
  ["镇宫石狮", 3008, 36, 140, STRENGTHENING_STONE],
];
/**
 * A lord's life factor is 8 against a boss's 18, so the one at level 14 has 5520 life, less than
 * the boss at level 10.
 */
const lords: readonly Monster[] = [
  ["地宫墓主·青陵侯", 3102, 1, 110, BURIED_CHEST, ["谁惊扰了本侯的长眠？", "这口宝箱，是本侯带下来的！"]],
  ["地宫墓主·玄武君", 3101, 14, 110, BURIED_CHEST, ["又是一个来盗宝的。", "留下来，替本君守灯！"]],
  ["地宫墓主·幽冥王", 3102, 30, 120, BURIED_CHEST, ["千年阴兵，听朕号令！", "宝箱在此，有命来取！"]],
];

/** What a rank makes of a monster's level. Ids tell the rank, and a number. */
const RANKS = {
  ordinary: { id: 10_100_001, boss: 0, life: 1, attack: [11, 3.4], worth: 1, chance: 1500, home: 0 },
  boss: { id: 10_200_001, boss: 1, life: 18, attack: [24, 8], worth: 20, chance: 10_000, home: 0 },
  guard: { id: 10_400_001, boss: 0, life: 1.2, attack: [11, 3.6], worth: 1.3, chance: 3000, home: PALACE },
  lord: { id: 10_500_001, boss: 1, life: 8, attack: [20, 5.5], worth: 10, chance: 10_000, home: PALACE },
} as const;

/**
 * The id stands after the spread so that it replaces the rank's base id. It counts by position:
 * the third ordinary monster is 10100003. Add new ones at the end of a list, since an insertion
 * would shift the ids of all that follow.
 */
const ranked = (list: readonly Monster[], rank: keyof typeof RANKS) =>
  list.map((monster, i) => ({ monster, ...RANKS[rank], id: RANKS[rank].id + i }));

const rows = [
  ...ranked(monsters, "ordinary"),
  ...ranked(bosses, "boss"),
  ...ranked(guards, "guard"),
  ...ranked(lords, "lord"),
];

/**
 * For the ordinary monster of level 1 this gives 105 life, 14 attack, 10 exp and 26 copper, each
 * rounded after the factor.
 */
export default {
  monster: rows.map(({ monster: [name, , level, speed, drop], id, boss, life, attack, worth, chance, home }) => ({
    id,
    name,
    level,
    bossType: boss,
    life: Math.round((60 + 45 * level) * life),
    attack: Math.round(attack[0] + attack[1] * level),
    defence: 2 * level,
    speed,
    exp: Math.round((8 + 2.2 * level ** 1.3) * worth),
    copper: Math.round((20 + 6 * level) * worth),
    drops: [[drop, 1, chance]],
    home,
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
