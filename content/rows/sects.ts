/*
 * Works out everything six sects need from a few small tables: gear, its advancement and melting
 * down, position levels, elixirs, skills and goals. Sect, position, quality and star are
 * multiplied out into gear first; advancements then look up names in it, and the exported tables
 * derive their rows from it. The rows refer to one another by computed ids, so pieceId is the one
 * place that decides how a piece is numbered. Sects and positions count from 1 in the rows but
 * from 0 in the arrays here.
 */
import { calcAttr } from "../../src/modules/common/AttrUtil";
import { getColorNameByQuality } from "../../src/modules/common/colours";
import { POWER_SKILL, SIX, SixKarmaCfg, SOUL_SKILL } from "../../src/modules/config/SixKarmaCfg";
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { gaining } from "../attributes";
import { PRECIOUS } from "../pictures/itemEffects";
import { itemIcon } from "../pictures/items";
import { starBadge } from "../pictures/shenshou";
import { sectBadge } from "../pictures/sixsects";
import { type Material, materials } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

type Pair = readonly [attrId: number, value: number];
/**
 * Taken from itemIcon's own parameter, so an icon it doesn't accept fails to compile.
 */
type Icon = Parameters<typeof itemIcon>[0];

const [ATTACK, LIFE, DEFENCE, PIERCE, HIT, DODGE, CRIT, TOUGH] = [1, 2, 3, 4, 5, 6, 7, 8];

/**
 * Ids of the functions where the materials are used up; the same numbers key eatenBy and are
 * opened in the export.
 */
const [GEAR, ELIXIRS, ADVANCEMENT, CONVERSION] = [901610, 901611, 901612, 901613] as const;
const [TOKEN, LETTER, IRON, SAND] = [16550001, 16550002, 16530001, 16540001];

const cfg = SixKarmaCfg.instance;
/**
 * Scales each value and rounds it to a whole number, into new pairs, so the base tables stay
 * untouched. Order and repeated attribute ids are kept.
 */
const grown = (attrs: readonly Pair[], strength: number): Pair[] =>
  attrs.map(([id, value]) => [id, Math.round(value * strength)]);
/**
 * Steps count from 0, so a cost that depends on a level has to be written with that in mind.
 */
const repeated = (steps: number, cost: (step: number) => number): number[] =>
  Array.from({ length: steps }, (_, step) => cost(step));

// ---- sects

/** What each is best at, its weapon and its two skills. */
const sects: readonly {
  readonly best: Pair;
  readonly weapon: readonly [name: string, icon: Icon];
  readonly skills: readonly [soul: string, power: string];
}[] = [
  { best: [TOUGH, 12], weapon: ["伞", "snareUmbrella"], skills: ["天罗缚魂", "罗网千重"] },
  { best: [CRIT, 12], weapon: ["锤", "sunHammer"], skills: ["碎阳裂魄", "崩日一击"] },
  { best: [HIT, 12], weapon: ["弓", "longBow"], skills: ["幽魂阴风", "追光逐影"] },
  { best: [ATTACK, 16], weapon: ["剑", "kingsSword"], skills: ["帝威镇魂", "君临天下"] },
  { best: [LIFE, 240], weapon: ["杖", "ringedStaff"], skills: ["接引归元", "莲台普度"] },
  { best: [DODGE, 12], weapon: ["轮", "moonWheel"], skills: ["囚月锁魂", "月下无痕"] },
];
/**
 * A type without a sect gets 0 attack, which adds nothing.
 */
const bestOf = (type: number): Pair => sects[type - 1]?.best ?? [ATTACK, 0];

// ---- gear

/** What each position holds besides weapons, with its role: 1 attack, 2 defence, 3 support. */
const positions: readonly (readonly [name: string, icon: Icon, role: number, attrs: readonly Pair[]])[] = [
  ["", "longBow", 1, [[ATTACK, 48], [PIERCE, 18]]], // biome-ignore format: one position a line
  ["印", "soulSeal", 1, [[ATTACK, 36], [CRIT, 16]]], // biome-ignore format: one position a line
  ["甲", "soulArmour", 2, [[LIFE, 720], [DEFENCE, 26]]], // biome-ignore format: one position a line
  ["冠", "soulCrown", 2, [[LIFE, 560], [TOUGH, 16]]], // biome-ignore format: one position a line
  ["佩", "soulPendant", 3, [[DODGE, 18], [LIFE, 320]]], // biome-ignore format: one position a line
  ["幡", "soulBanner", 3, [[HIT, 18], [ATTACK, 24]]], // biome-ignore format: one position a line
];
/**
 * Ordered from lowest to highest without gaps: advancing makes quality + 1, and the last entry is
 * taken as the best there is. Each quality also fills a single digit of the piece id.
 */
const grades = [
  { quality: 3, name: "灵魄", strength: 1 },
  { quality: 4, name: "玄魄", strength: 2 },
  { quality: 5, name: "圣魄", strength: 3.8 },
  { quality: 6, name: "帝魄", strength: 7 },
] as const;
/**
 * Must run 0, 1, 2 and so on, since the last star is recognised by its index and the next one
 * found by adding 1. It has one digit in the piece id.
 */
const STARS = [0, 1];
/**
 * Stands in for sect and position in an id. It can't meet a real place, because those end in the
 * position, which is 6 at most.
 */
const ANY = 99;

/** 62, quality, star, role; then the sect and its position, or any of them */
const pieceId = (quality: number, star: number, role: number, place: number): number =>
  62_000_000 + quality * 10_000 + star * 1000 + role * 100 + place;

/**
 * Every grade, star, sect and position once. The advancements below search this list for names, so
 * it has to be built before them.
 */
const gear = grades.flatMap(({ quality, name: grade, strength }) =>
  STARS.flatMap((star) =>
    SIX.flatMap((type) =>
      positions.map(([part, icon, role, attrs], p) => {
        // The first position has an empty name on purpose: there the sect's own weapon gives both
        // the name and the icon, while the others use their own.
        const [weapon, weaponIcon] = sects[type - 1]?.weapon ?? ["", icon];
        // The lowest weapon of sect 1 gets 62030111: quality 3, star 0, role 1, place 11. The
        // resolve rows read the star back from the thousands digit to double the iron, so the
        // layout of the id can't change alone. A star adds 40 percent: quality 4 with a star has
        // strength 2.8, which turns 48 attack into 134.
        return {
          id: pieceId(quality, star, role, type * 10 + p + 1),
          name: grade + cfg.getEquipTabMinName(type) + (part || weapon),
          desc: `${cfg.getEquipTabName(type)}的魂装，可佩于${cfg.getEquipPosName(p + 1)}之位。`,
          icon: itemIcon(part ? icon : weaponIcon),
          stack: 1,
          quality,
          badges: [sectBadge(type), ...(star > 0 ? [starBadge(star)] : [])].map(({ id }) => `${id}|0`).join("#"),
          clipId: quality > 4 ? PRECIOUS : 0,
          attrs: grown([...attrs, bestOf(type)], strength * (1 + 0.4 * star)),
          getWays: [1],
        };
      }),
    ),
  ),
);

/**
 * Doubles with each quality and again for the star: 4 at quality 3 without a star, 8 with one, and
 * 32 for quality 5 with a star.
 */
const sandFor = (quality: number, star: number): number => 4 * 2 ** (quality - 3) * (star + 1);

/** A star costs one more piece of the kind, the next quality two; pieces of any sect will do. */
const advancements = grades.flatMap(({ quality }) =>
  STARS.flatMap((star) => {
    // Pieces climb in two kinds of step: from star 0 to star 1 within a quality, then to star 0 of
    // the next quality. The best quality with its last star has nowhere to go and gives no rows.
    const isLast = star === STARS.length - 1;
    if (isLast && quality === grades.at(-1)?.quality) return [];
    return SIX.flatMap((type) =>
      positions.map(([, , role], p) => {
        const place = type * 10 + p + 1;
        // Sect, position and role stay the same; only quality or star changes. The main piece must
        // be exactly this one, while the extras use ANY in its place and so ask only for quality,
        // star and role.
        const made = isLast ? pieceId(quality + 1, 0, role, place) : pieceId(quality, star + 1, role, place);
        return {
          id: 160_000 + quality * 1000 + star * 100 + place,
          itemId: made,
          name: gear.find(({ id }) => id === made)?.name ?? "",
          topClass: ["60", "六派进阶"],
          subClass: [`${type}`, cfg.getEquipTabName(type)],
          materials: [[pieceId(quality, star, role, place), 1] as const],
          extras: [
            [pieceId(quality, star, role, ANY), isLast ? 2 : 1] as const,
            [SAND, sandFor(quality, star)] as const,
          ],
        };
      }),
    );
  }),
);

// ---- what it costs

const LEVELS = 20;
/**
 * The price of leaving a level: 5 iron at level 1, 41 at level 19. Level 20 is the last and costs
 * nothing.
 */
const ironFor = (level: number): number => 3 + 2 * level;

const elixirs: readonly (readonly [id: number, name: string, icon: Icon, desc: string, attrs: readonly Pair[]])[] = [
  [16640001, "怒目丹", "pill", "金刚怒目之相，服之胆气自生。", [[ATTACK, 14], [PIERCE, 6]]], // biome-ignore format: one a line
  [16640002, "慈悲丹", "pearl", "菩萨低眉之相，服之筋骨如玉。", [[LIFE, 210], [DEFENCE, 8]]], // biome-ignore format: one a line
  [16640003, "慧眼丹", "elixir", "天眼洞明之相，服之纤毫毕现。", [[HIT, 7], [CRIT, 7]]], // biome-ignore format: one a line
  [16640004, "无相丹", "potion", "万象皆空之相，服之来去无踪。", [[DODGE, 7], [TOUGH, 7]]], // biome-ignore format: one a line
];
const ELIXIR_LEVELS = 30;
/**
 * Shared by the refining rows and by the plan of what gets eaten, so the two can't drift apart: 30
 * levels take 60 of each elixir.
 */
const ELIXIRS_A_LEVEL = 2;

/**
 * Each eatenBy lists the amount used at every step of a function. Tokens fall on every third step,
 * six in 18. Iron spends three steps on each level's price, from 9 a step at the start to 123 at
 * the end; sand rises by 2 every four steps, from 4 to 22.
 */
const eaten: readonly Material[] = [
  {
    id: TOKEN,
    name: "六派令",
    icon: "token",
    desc: "六派掌门共铸的令牌，持之可拜入一派。",
    // One to begin with, the others from time to time.
    eatenBy: { [GEAR]: repeated(18, (step) => (step % 3 === 0 ? 1 : 0)) },
  },
  {
    id: LETTER,
    name: "归宗帖",
    icon: "scroll",
    desc: "改投别派的凭信，一派修为尽数转入另一派。",
    eatenBy: { [CONVERSION]: repeated(12, (step) => (step % 3 === 0 ? 1 : 0)) },
  },
  {
    id: IRON,
    name: "魂铁",
    icon: "ore",
    desc: "浸过魂火的陨铁，可提升魂装部位的等级。",
    eatenBy: { [GEAR]: repeated(60, (step) => 3 * ironFor(Math.floor(step / 3))) },
  },
  {
    id: SAND,
    name: "淬魂砂",
    icon: "amethyst",
    desc: "忘川河底的细砂，绝兵进阶时淬火所用。",
    eatenBy: { [ADVANCEMENT]: repeated(40, (step) => 4 + 2 * Math.floor(step / 4)) },
  },
  ...elixirs.map(([id, name, icon, desc]) => ({
    id,
    name,
    icon,
    desc,
    eatenBy: { [ELIXIRS]: repeated(ELIXIR_LEVELS, () => ELIXIRS_A_LEVEL) },
  })),
];

/**
 * Kept under a name because the export spreads it and then replaces item_material with a list that
 * holds both these and the gear.
 */
const sold = materials(eaten);

// ---- skills

const CLASS = 10_000;
const FIRST_CLASS = 2330;
const SKILL_LEVELS = 6;

/** The soul skill strengthens what the sect is best at, the power skill the fighter as a whole. */
const skillAttrs = (type: number, kind: number): readonly Pair[] =>
  kind === SOUL_SKILL
    ? [
        [bestOf(type)[0], 5 * bestOf(type)[1]],
        [ATTACK, 40],
      ]
    : [
        [ATTACK, 90],
        [LIFE, 1200],
      ];

/**
 * One row for each level of both skills of a sect, feeding the skill table as well as the suits,
 * which share its id. Attributes grow evenly: the power skill gives 90 attack at level 1 and 540
 * at level 6.
 */
const skills = SIX.flatMap((type) =>
  [SOUL_SKILL, POWER_SKILL].flatMap((kind) =>
    Array.from({ length: SKILL_LEVELS }, (_, before) => {
      const level = before + 1;
      const attrs = calcAttr([], grown(skillAttrs(type, kind), level));
      return {
        type,
        kind,
        level,
        id: (FIRST_CLASS + 2 * (type - 1) + kind - 1) * CLASS + level,
        name: sects[type - 1]?.skills[kind - 1] ?? "",
        ...gaining(attrs),
        icon: `liupai_${type}_${kind}`,
      };
    }),
  ),
);

// ---- rewards

/** So many sects with their soul skill at a level. */
const goals = [[1, 1], [1, 3], [2, 2], [2, 4], [3, 3], [4, 4], [6, 3], [6, 6]] as const; // biome-ignore format: one line

export default {
  ...sold,
  ...opens({
    93000: { more: 2, uiName: "btn_liupai.png", gift: [[IRON, 30]] },
    [GEAR]: {},
    [ELIXIRS]: {},
    [ADVANCEMENT]: {},
    [CONVERSION]: {},
  }),
  item_material: [...sold.item_material, ...gear],
  item_display: SIX.map((type) => ({ ...sectBadge(type), type: 1, pos: 1 })),
  compose: advancements,
  resolve: gear.map(({ id, quality }) => ({
    id,
    topClass: ["5", "六派魂装"],
    subClass: [`${quality}`, `${getColorNameByQuality(quality)}色魂装`],
    rewards: [[IRON, 4 * 3 ** (quality - 3) * (Math.floor(id / 1000) % 10 ? 2 : 1)] as const],
  })),
  skill: skills.map(({ id, name, des, icon, tipAttrs }) => ({ id, name, des, icon, kind: 1, skillType: 1, tipAttrs })),
  six_karma_suit: skills.map(({ type, kind, level, id }) => ({
    type,
    kind,
    level,
    skill: id,
    weaponId: pieceId(grades.at(-1)?.quality ?? 0, 0, 1, type * 10 + 1),
  })),
  six_karma_position: SIX.flatMap((type) =>
    positions.flatMap(([, , , attrs], p) =>
      Array.from({ length: LEVELS }, (_, before) => {
        // Level 4 equals the position's base values and level 20 is five times them; level 1 turns
        // 18 pierce into 5, as 4.5 rounds up.
        const level = before + 1;
        return {
          type,
          pos: p + 1,
          level,
          cost: level < LEVELS ? [[IRON, ironFor(level)] as const] : [],
          attrs: grown([...attrs, bestOf(type)], 0.25 * level),
        };
      }),
    ),
  ),
  six_karma_refine: elixirs.map(([id, , , , attrs], i) => ({
    type: i + 1,
    items: [[id, ELIXIRS_A_LEVEL] as const],
    blessing: ELIXIR_LEVELS,
    attrs,
  })),
  six_karma_award: goals.map((task, i) => ({
    id: i + 1,
    task,
    award: [[BOUND_INGOT, 60 * (i + 1)] as const, [COPPER, 100_000 * (i + 1)] as const, [SAND, 10 * (i + 1)] as const],
  })),
  blend: [
    { id: cfg.paoDaoItemBlendID, note: "解锁六派的道具", numbers: [TOKEN] },
    { id: cfg.zhuanHuanItemBlendID, note: "转换六派的道具", numbers: [LETTER] },
  ],
  rule_help: [
    {
      id: 20944,
      title: "绝兵进阶",
      text: "1. 选择一件魂装作为主装备，再放入同品质、同星级、同定位的魂装即可进阶，材料不限门派与部位。<br/>2. 点击已选中的装备可将其取下。<br/>3. 勾选自动放入后，每次进阶完成都会放入下一组可进阶的装备。",
    },
    {
      id: 20945,
      title: "六派绝兵",
      text: "1. 消耗六派令可解锁一派，解锁后可穿戴该派的六件魂装。<br/>2. 消耗魂铁可提升部位等级，更换魂装后等级保留。<br/>3. 每穿戴一件魂装，六道魂技可提升一级；每穿戴一件红色及以上魂装，六道之力可提升一级。",
    },
    {
      id: 20946,
      title: "六派转换",
      text: "1. 消耗归宗帖可将一派转换为另一派，魂装、部位等级与技能等级全部转入。<br/>2. 若目标门派已解锁，则两派互换。",
    },
  ],
} satisfies Content;
