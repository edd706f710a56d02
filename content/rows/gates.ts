import { BOUND_INGOT, COPPER, EXPERIENCE } from "../../src/modules/player/currencies";
import { CHOSEN_GEM, STRENGTHENING_STONE, titleItem } from "../plan/economy";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

/** Titles that whoever passes chapters gets, and can raise with more of the same. */
const CHAPTER_TITLES = [101, 102, 105];

/** What a gate brings everybody who passes it. A piece of equipment comes on top. */
const gateBrings = (gate: number): Item[] => [
  [EXPERIENCE, Math.round(30 + 14 * gate ** 1.9)],
  [COPPER, 800 + 200 * gate],
  [STRENGTHENING_STONE, 1 + Math.floor(gate / 10)],
];

const fifthGateBrings = (gate: number): Item[] => [[BOUND_INGOT, 20 + 2 * gate]];

const chapterBrings = (chapter: number): Item[] => [
  [BOUND_INGOT, 50 * chapter],
  [CHOSEN_GEM, 1],
  [titleItem(CHAPTER_TITLES[chapter % CHAPTER_TITLES.length] ?? 101), 1],
];

const GATES = 120;
/** Its entrance is a part of the game. */
const GUIDE_BOSS = 110_001;
const CHAPTER = 10;
const MAP = 1002;
/** Whoever hasn't put on what the gates before have brought loses here, and learns what would help. */
const FIRST_TEST = { gate: 5, life: 3000, attack: 135 };

/** From here on bosses grow with what roles make of what the road brings: who stops ten gates long loses. */
const GROWN_UP = 10;
/** The first ones let players learn: full strength comes after so many. */
const LESSONS = 10;
function grownAt(gate: number): number {
  const n = Math.max(0, gate - GROWN_UP);
  return n * (n + 70) * Math.min(1, 0.7 + (0.3 * n) / LESSONS);
}
/** Ten gates are a matter of minutes at first; from here on they are what days are for. */
const WEEKS_WORK = 20;
/** How often the field has to be cleared before a gate opens: a wave takes about five seconds. */
const wavesBefore = (gate: number): number => {
  if (gate < GROWN_UP) return gate < 3 ? 1 : 2;
  return Math.round(3 + 0.4 * (gate - GROWN_UP) + 2.3 * Math.max(0, gate - WEEKS_WORK));
};
const matchAt = (gate: number) => ({
  life: Math.round(180 + 90 * gate + 50 * grownAt(gate)),
  attack: Math.round(34 + 9 * gate + 0.6 * grownAt(gate)),
});

/** Chapter by chapter deeper into the tomb. */
const CHAPTERS = [
  "沙海之门",
  "青铜甬道",
  "悬魂梯",
  "水银暗河",
  "万俑坑",
  "锁龙井",
  "玉棺殿",
  "星图穹顶",
  "长明灯阵",
  "九重回廊",
  "帝陵前殿",
  "归墟深处",
];
/** The fields above the first chapters. */
const FIELDS = ["1001", "10031", "10032"];
/** One for each gate of a chapter. What is small elsewhere has grown old and large down here. */
const BOSSES = [
  { name: "守陵兽", model: 3101, lines: ["擅闯陵寝者，死！", "把东西放下！"] },
  { name: "墓道鼠王", model: 3001, scale: 2, lines: ["吱——这条墓道是我的！"] },
  { name: "青鳞蛇母", model: 3002, scale: 1.8, lines: ["嘶……谁惊了我的孩儿？"] },
  { name: "盗墓魁首", model: 3003, scale: 1.5, lines: ["同行？先来后到懂不懂！"] },
  { name: "青铜将军", model: 3102, lines: ["千年了，终于有人来了。", "此门之后，不归活人。"] },
  { name: "陶俑统领", model: 3004, scale: 1.5, lines: ["列阵！擒下来人！"] },
  { name: "噬玉虫母", model: 3005, scale: 2, lines: ["你身上……有玉的味道。"] },
  { name: "引魂灯主", model: 3006, scale: 1.7, lines: ["跟着灯走，别回头。"] },
  { name: "青铜巨傀", model: 3007, scale: 1.6, lines: ["入侵者。清除。"] },
  { name: "镇陵狮王", model: 3008, scale: 1.8, lines: ["石落门闭，再无来路！"] },
];

const PARTS = 8;
/** Stage and quality of what is found, round after round. */
const ROUNDS = [
  [1, 1],
  [1, 2],
  [1, 3],
  [2, 2],
  [2, 3],
  [2, 4],
  [3, 2],
  [3, 3],
  [3, 4],
  [4, 2],
  [4, 3],
  [4, 4],
  [4, 5],
] as const;

/** Equipment for every part of the body in turn, each round better than the last one. */
function pieceFor(gate: number): number {
  const [stage, quality] = ROUNDS[Math.min(ROUNDS.length - 1, Math.floor((gate - 1) / PARTS))] ?? ROUNDS[0];
  const part = ((gate - 1) % PARTS) + 1;
  return 50_000_000 + stage * 100_000 + quality * 10_000 + 1000 + part * 10 + 1;
}

const gates = Array.from({ length: GATES }, (_, before) => {
  const level = before + 1;
  const chapter = Math.ceil(level / CHAPTER);
  const boss = {
    id: level === 1 ? GUIDE_BOSS : 10_300_000 + level,
    scale: 1,
    ...(BOSSES[before % BOSSES.length] as (typeof BOSSES)[number]),
  };
  const isLast = level % CHAPTER === 0;
  return {
    level,
    boss,
    waves: wavesBefore(level),
    chapter,
    name: CHAPTERS[chapter - 1] ?? "",
    rewards: [...gateBrings(level), [pieceFor(level), 1] as const],
    bigReward: level % 5 === 0 ? fifthGateBrings(level) : [],
    chapterReward: isLast ? chapterBrings(chapter) : [],
  };
});

/** Gates and levels of the tomb are one ladder, which two features read in tables of their own. */
export default {
  scene_copy_tianguan: gates.map(({ level, waves, boss }) => ({ mapId: MAP, level, waves, boss: boss.id })),
  scene_copy_lanyuanchuangguan: gates.map(
    ({ level, waves, rewards, bigReward, chapter, name: chapterName, chapterReward }) => ({
      mapId: MAP,
      level,
      waves,
      rewards,
      bigReward,
      chapter,
      chapterName,
      chapterReward,
      chapterMap: FIELDS[chapter - 1] ?? "",
    }),
  ),
  monster: gates.map(({ level, boss: { id, name } }) => ({
    id,
    name,
    level,
    bossType: 1,
    ...(level === FIRST_TEST.gate ? { life: FIRST_TEST.life, attack: FIRST_TEST.attack } : matchAt(level)),
    defence: 2 * level,
    speed: 120,
    exp: 0,
    copper: 50 + 10 * level,
  })),
  monster_res: gates.map(({ level, boss: { id, name, model, scale, lines } }) => ({
    id,
    kind: 1,
    name,
    reach: 200,
    model,
    lines,
    icon: model,
    level,
    lifeLayers: 4,
    hasEntryShow: 1,
    scale,
  })),
  erorr_code: [{ code: 11041, text: "击败足够的怪物后，关卡才会开启" }],
  blend: [
    { id: 32001, note: "可在主界面直接挑战的最高关卡", numbers: [GATES + 1] },
    { id: 32002, note: "显示闯关进度的关卡", numbers: [1] },
    { id: 901100, note: "挑战失败时推荐的变强途径", numbers: [4, 2, 5] },
    { id: 10303, note: "副本结算自动离开的时间（毫秒）", numbers: [10_000] },
  ],
} satisfies Content;
