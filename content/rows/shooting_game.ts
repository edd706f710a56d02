/*
 * Turns three short level descriptions into the full timetable of a one-minute shooting game on a
 * river. For each level unitsOf lays out, in milliseconds, a starting line, a steady stream of
 * foes, pairs of buffs and one boss, and sorts them by time. Avatars, buffs and units refer to
 * each other by small ids, so the constants here and the rows in the export must agree.
 */
import { festivalItems } from "../festivals";
import { activityRows } from "../plan/activities";
import type { Content } from "../table";
import type { ShootingUnit } from "../tables/shooting_detail";

const { laurel } = festivalItems;
const [GAME, MAP, GAME_SCENE, LEVELS] = [1, 2362, 32, 902606];
const [MONSTER, SWINGING, BUFF, GATE] = [1, 2, 3, 5];
const SECOND = 1000;
/** Gun and partners; then who comes down the river. */
const [GUN, THIEF, DIGGER, FISH, CORPSE, BRIDE, PUPPET] = [1, 2, 3, 11, 12, 13, 14];
/**
 * Levels pick a boss by index here, not by id; the same three ids are written out again in
 * shooting_avatar.
 */
const BOSSES = [21, 22, 23];

/**
 * A buff's id is its place in this list plus 1, both in shooting_buff and in the names below.
 * Insert or move one and those names must follow.
 */
const buffs = [
  { name: "火力+4", attack: 4 },
  { name: "射速+25%", speed: 25 },
  { name: "连发+1", bullets: 1 },
  { name: "暴击+15%", crit: 15 },
  { name: "伙伴助阵", assist: 1, assistValue: 1 },
  { name: "射速-20%", speed: -20 },
  { name: "火力-3", attack: -3 },
  { name: "换装灵符", bullet: 3 },
];
/**
 * The cast promises eight numbers, which the compiler can't check against the length of the list.
 */
const [POWER, HASTE, VOLLEY, CRITICAL, FRIEND, SLOW, WEAK, PAPER] = buffs.map((_, i) => i + 1) as [
  number, number, number, number, number, number, number, number,
]; // biome-ignore format: one line

interface Level {
  readonly name: string;
  /**
   * Avatar ids of the partners who fire, besides the gun listed with them in figures.
   */
  readonly firing: readonly number[];
  /**
   * Milliseconds between two foes. It must be above 0, or the loop in unitsOf never ends.
   */
  readonly gap: number;
  /**
   * Naming a kind twice would make it come more often.
   */
  readonly kinds: readonly number[];
  /** Two to choose from, every twelve seconds. */
  readonly pairs: readonly (readonly [left: number, right: number])[];
  readonly boss: number;
  /**
   * Whether the boss gets a strike, made ready at 38 seconds and carried out at 48; without it
   * both times are 0.
   */
  readonly strikes: boolean;
}

const levels: readonly Level[] = [
  {
    name: "江口试炮",
    firing: [THIEF],
    gap: 1100,
    kinds: [FISH, CORPSE],
    boss: 0,
    strikes: false,
    pairs: [
      [POWER, HASTE],
      [VOLLEY, FRIEND],
      [HASTE, CRITICAL],
    ],
  },
  {
    name: "夜过险滩",
    firing: [],
    gap: 900,
    kinds: [FISH, CORPSE, BRIDE],
    boss: 1,
    strikes: true,
    pairs: [
      [SLOW, FRIEND],
      [VOLLEY, WEAK],
      [FRIEND, POWER],
    ],
  },
  {
    name: "水底铜城",
    firing: [],
    gap: 760,
    kinds: [FISH, BRIDE, CORPSE, PUPPET],
    boss: 2,
    strikes: true,
    pairs: [
      [VOLLEY, SLOW],
      [PAPER, FRIEND],
      [WEAK, VOLLEY],
      [HASTE, SLOW],
    ],
  },
];

/** They come across the whole river, in an order that looks like none. */
function unitsOf({ gap, kinds, pairs, boss }: Level): readonly ShootingUnit[] {
  const units: ShootingUnit[] = [[500, GATE, "过此线 开炮", 0, [0, 500]]];
  // Foes stop before 56 seconds, so the last ones still have some of the minute left. A gap of
  // 1100 gives 49 of them.
  for (let time = 2500, i = 0; time < 56 * SECOND; time += gap, i++) {
    // The extra step after every three foes keeps the kinds from simply taking turns: two kinds
    // come as first, second, first, first, second, first.
    const kind = kinds[(i * 7 + Math.floor(i / 3)) % kinds.length] ?? FISH;
    // Steps of 197 within 560 spread the foes from -280 to 279: the first four appear at -280,
    // -83, 114 and -249.
    units.push([time, kind === BRIDE ? SWINGING : MONSTER, "", kind, [((i * 197) % 560) - 280, -40]]);
  }
  for (const [i, [left, right]] of pairs.entries()) {
    // Pairs come at 6, 18, 30 and 42 seconds. The extra millisecond keeps them apart from the
    // foes, whose times are all multiples of ten.
    const time = (6 + 12 * i) * SECOND + 1;
    units.push([time, BUFF, "", left, [-180, -60]], [time, BUFF, "", right, [180, -60]]);
  }
  // Two seconds after the warning at 34. Only the third level's boss swings.
  units.push([36 * SECOND + 1, boss === 2 ? SWINGING : MONSTER, "", BOSSES[boss] ?? 0, [0, -60]]);
  // The three groups were added one after another, so they have to be merged by time. Sorting is
  // stable, which keeps the left buff before the right one.
  return units.sort(([a], [b]) => a - b);
}

/**
 * Keeps the rows of foes to one line each; the order is id, monster, life, speed, score and box.
 */
const foe = (id: number, monster: number, life: number, speed: number, score: number, box: readonly [number, number]) =>
  ({ id, monster, life, speed, score, box }) as const;

/**
 * The fourth level is listed but closed, and has no timetable or avatars of its own. The open ones
 * pay 2, 4 and 6 laurels.
 */
export default {
  ...activityRows({ [LEVELS]: {} }),
  scene: [{ id: MAP, name: "暗江", res: 1081, music: "scene_valley", type: GAME_SCENE, starts: [[31, 54]] }],
  mini_game: [{ id: GAME, name: "江上神机" }],
  mini_game_lv: [
    ...levels.map(({ name }, i) => ({
      game: GAME,
      level: i + 1,
      name,
      mapId: MAP,
      open: 1,
      rewards: [[laurel, 2 * (i + 1)] as const],
    })),
    { game: GAME, level: levels.length + 1, name: "龙王水府", mapId: MAP, open: 0 },
  ],
  shooting_level: levels.map(({ firing }, i) => ({
    level: i + 1,
    mapId: MAP,
    duration: 60 * SECOND,
    figures: [GUN, THIEF, DIGGER],
    firing,
    offsets: [
      [-96, -10],
      [96, -10],
    ],
    muzzles: [
      [0, 150],
      [-96, 90],
      [96, 90],
    ],
    boat: ["resources/ui/shooting_game/boat.png", -4] as const,
    water: ["resources/effect/shooting_game/wake/", 0, -40, 0, 1, 1] as const,
  })),
  shooting_detail: levels.map((level, i) => ({
    level: i + 1,
    units: unitsOf(level),
    warnings: [34 * SECOND],
    bossReady: level.strikes ? 38 * SECOND : 0,
    bossStrike: level.strikes ? 48 * SECOND : 0,
  })),
  shooting_avatar: [
    { id: GUN, name: "神机炮", model: 901, bullet: 1, box: [90, 130] },
    { id: THIEF, name: "燕小七", model: 4151, bullet: 2, box: [60, 100] },
    { id: DIGGER, name: "石墩儿", model: 4153, bullet: 3, box: [60, 100] },
    { ...foe(FISH, 3001, 20, 130, 4, [80, 70]), name: "水硕鼠" },
    { ...foe(CORPSE, 5421, 60, 110, 8, [80, 120]), name: "浮尸" },
    { ...foe(BRIDE, 5422, 40, 120, 8, [80, 120]), name: "水鬼" },
    { ...foe(PUPPET, 3007, 120, 90, 14, [90, 120]), name: "青铜水卫" },
    { ...foe(21, 3101, 420, 60, 100, [240, 230]), name: "江口妖兽", isBoss: 1 },
    { ...foe(22, 5425, 1300, 60, 120, [180, 260]), name: "沉江尸王", isBoss: 1 },
    { ...foe(23, 3102, 1400, 60, 150, [200, 260]), name: "铜城将军", isBoss: 1 },
  ],
  shooting_buff: buffs.map((buff, i) => ({ id: i + 1, ...buff })),
  exterior: [{ id: 901, name: "神机炮", path: "fellow/riverGun", type: 1 }],
  language: ["暂停", "开始", "上", "下", "右", "左", "放大 ", "缩小"].map((text, i) => ({ id: 914_001 + i, text })),
} satisfies Content;
