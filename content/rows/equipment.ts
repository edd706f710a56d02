import { PRECIOUS } from "../pictures/itemEffects";
import { itemIcon } from "../pictures/items";
import { scoreOf } from "../score";
import type { Content } from "../table";

/** Where the parts come from that lie in no tomb. */
const HUNTS = 902501;

type Pair = readonly [attrId: number, value: number];
type Piece = readonly [name: string, icon: Parameters<typeof itemIcon>[0], ...attrs: Pair[]];

const [ATTACK, LIFE, DEFENCE, PIERCE, HIT, DODGE, CRIT, TOUGH] = [1, 2, 3, 4, 5, 6, 7, 8];

/** The parts of the body from 1 on, with what the plainest piece gives. */
const pieces: readonly Piece[] = [
  ["剑", "sword", [ATTACK, 14]],
  ["盔", "helmet", [LIFE, 90], [DEFENCE, 3]],
  ["甲", "armour", [LIFE, 150], [DEFENCE, 4]],
  ["护臂", "bracer", [ATTACK, 4], [HIT, 3]],
  ["靴", "boots", [LIFE, 60], [DODGE, 3]],
  ["战裙", "cloak", [LIFE, 80], [DEFENCE, 3]],
  ["腰带", "belt", [LIFE, 70], [TOUGH, 3]],
  ["指环", "ring", [ATTACK, 5], [CRIT, 3]],
  ["摸金符", "talisman", [ATTACK, 8], [LIFE, 80]],
  ["霁川尺", "seal", [ATTACK, 8], [PIERCE, 3]],
];

/**
 * What a piece is made of decides its stage; from which level on it can be worn, and how much stronger it is. What is
 * worn is a tenth of a role's power, at every stage.
 */
const stages = [
  { name: "青铜", level: 1, strength: 1 },
  { name: "玄铁", level: 20, strength: 3.2 },
  { name: "寒玉", level: 40, strength: 10 },
  { name: "赤金", level: 60, strength: 21 },
];

/** From common to rare: from whose tomb it comes. */
const origins = [
  { name: "残旧", strength: 1 },
  { name: "游侠", strength: 1.3 },
  { name: "校尉", strength: 1.7 },
  { name: "王侯", strength: 2.2 },
  { name: "帝陵", strength: 3 },
  { name: "神工", strength: 3.6 },
];
/** Tools of two parts that rise where they are worn; nothing like them lies in tombs. */
const spiritTools = [
  ["望气摸金符", "寻龙摸金符", "通幽摸金符"],
  ["探穴霁川尺", "量山霁川尺", "定界霁川尺"],
] as const;
const [FIRST_TOOL_PART, FIRST_TOOL_STAGE, TOOL_LEVEL] = [9, 7, 50];
const TOOL_STRENGTHS = [34, 48, 66];

const [SWORD, LAST_STAGE, FINEST] = [0, stages.length - 1, origins.length - 1];

const PRECIOUS_QUALITY = 5;
const SOUL_LEVELS = 10;

function pieceOf(s: number, q: number, p: number) {
  const [stage, origin, piece] = [stages[s], origins[q], pieces[p]];
  if (!stage || !origin || !piece) throw new Error(`there is no piece ${s} ${q} ${p}`);
  const [name, icon, ...base] = piece;
  const strength = stage.strength * origin.strength;
  const attrs = base.map(([id, value]): Pair => [id, Math.round(value * strength)]);
  const score = scoreOf(attrs);
  return {
    // 5, two digits of stage, quality, star, two digits of the part, variant
    id: 50_000_000 + (s + 1) * 100_000 + (q + 1) * 10_000 + 1000 + (p + 1) * 10 + 1,
    name: `${origin.name}${stage.name}${name}`,
    stack: 1,
    level: stage.level,
    order: score,
    rank: `${s + 1}阶`,
    icon: itemIcon(icon),
    attrs,
    score: [score],
    quality: q + 1,
    clipId: q + 1 < PRECIOUS_QUALITY ? 0 : PRECIOUS,
    clipLayer: 1,
    getWays: p < FIRST_TOOL_PART - 1 ? [1, 5, 6] : [HUNTS],
  };
}

/** Quality 5 with two stars. */
function toolOf(chain: number, step: number) {
  const part = FIRST_TOOL_PART + chain;
  const [, icon, ...base] = pieces[part - 1] ?? ["", "seal" as const];
  const strength = TOOL_STRENGTHS[step] ?? 1;
  const attrs = base.map(([id, value]): Pair => [id, Math.round(value * strength)]);
  const score = scoreOf(attrs);
  const stage = FIRST_TOOL_STAGE + step;
  return {
    id: 50_052_002 + stage * 100_000 + part * 10,
    name: spiritTools[chain]?.[step] ?? "",
    stack: 1,
    level: TOOL_LEVEL,
    order: score,
    rank: `${stage}阶`,
    icon: itemIcon(icon),
    attrs,
    score: [score],
    quality: PRECIOUS_QUALITY,
    clipId: PRECIOUS,
    clipLayer: 1,
    getWays: [HUNTS],
  };
}

export default {
  item_equip: [
    ...stages.flatMap((_, s) => origins.slice(0, FINEST).flatMap((_, q) => pieces.map((_, p) => pieceOf(s, q, p)))),
    pieceOf(LAST_STAGE, FINEST, SWORD),
    ...spiritTools.flatMap((chain, c) => chain.map((_, step) => toolOf(c, step))),
  ],
  equip_zhuhun: pieces.flatMap(([, , ...base], p) =>
    Array.from({ length: SOUL_LEVELS }, (_, before) => ({
      part: p + 1,
      level: before + 1,
      attrs: base.map(([id, value]): Pair => [id, value * (before + 1)]),
    })),
  ),
} satisfies Content;
