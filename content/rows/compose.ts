/*
 * Works out recipes for equipment, tools, gems and refining stones, and what old equipment gives
 * when it is broken up. Ids are put together from stage, quality and part by pieceId, and taken
 * apart again by division, so both sides depend on the same places of digits. Shards link the two
 * halves: breaking up gives them, and forging uses them. Names of finished things are mostly read
 * from the equipment and item tables.
 */
import { wayIcons } from "../pictures/ways";
import { materials } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";
import equipment from "./equipment";
import items from "./items";

type Recipe = NonNullable<Content["compose"]>[number];

const SHARD = 11030101;

const DIGITS = ["一", "二", "三", "四"];
const PARTS = ["武器", "头盔", "护甲", "护腕", "战靴", "护腿", "护腰", "护手"];
const QUALITIES = ["残旧", "游侠", "校尉", "王侯", "帝陵"];

/** Equipment of a stage and quality; part 99 stands for any plain piece. */
const pieceId = (stage: number, quality: number, part: number, variant = 1): number =>
  50_001_000 + stage * 100_000 + quality * 10_000 + part * 10 + variant;
/**
 * Part 99 with variant 0 instead of a real piece: stage 1 and quality 2 give 50,121,990.
 */
const anyPiece = (stage: number, quality: number): number => pieceId(stage, quality, 99, 0);

/** Stands for all plain parts where equipment is composed. */
const PLAIN_PARTS = 66;

/**
 * An id that isn't in the equipment table gives an empty name and no error.
 */
const nameOf = (itemId: number): string => equipment.item_equip.find(({ id }) => id === itemId)?.name ?? "";

/** The rebirth that the first and the best qualities of a stage ask for. */
const rebirths = [
  [0, 102, 104],
  [0, 102, 104],
  [201, 202, 204],
  [301, 302, 304],
] as const;

/** Three pieces and some shards make a piece of the next quality. */
const gear: Recipe[] = DIGITS.flatMap((digit, s) =>
  QUALITIES.slice(1).flatMap((made, q) => {
    // The slice drops the first quality, so q = 0 makes quality 2, and QUALITIES[q] is the name of
    // the one below, which is used up.
    const [stage, quality, sort] = [s + 1, q + 2, `${digit}阶${QUALITIES[q]}`];
    const [first = 0, good = 0, best = 0] = rebirths[s] ?? [];
    // Stage 1, quality 2, first part has id 111,201 and takes 4 shards; stage 4, quality 5 takes 4
    // * 32 = 128. Qualities 2 and 3 share the first rebirth, 4 takes the second and 5 the third.
    return PARTS.map((part, p) => ({
      id: 110_000 + stage * 1000 + quality * 100 + p + 1,
      itemId: pieceId(stage, quality, p + 1),
      name: `${made}·${part}`,
      topClass: [`${10 + stage}`, `${digit}阶装备`],
      subClass: [`${quality}`, `${made}装备`],
      materials: [[anyPiece(stage, quality - 1), 3] as const],
      extras: [[SHARD, stage * 2 ** quality] as const],
      puts: `${sort}装备`,
      rebirth: quality > 4 ? best : quality > 3 ? good : first,
    }));
  }),
);

/** Without shards it takes five pieces, and the best qualities can't be had so. */
const composed: Recipe[] = DIGITS.flatMap((digit, s) =>
  [2, 3, 4].flatMap((quality) => {
    const stage = s + 1;
    // These ids lie 100,000 below those of gear for the same piece, so the two ways to make it
    // don't clash. The name of what is made uses quality - 1 and that of what goes in quality - 2,
    // because the list counts from 0.
    return PARTS.map((_, p) => ({
      id: 10_000 + stage * 1000 + quality * 100 + p + 1,
      itemId: pieceId(stage, quality, p + 1),
      name: nameOf(pieceId(stage, quality, p + 1)),
      topClass: ["1", "装备合成"],
      subClass: [`${stage * 10 + quality}`, `${digit}阶${QUALITIES[quality - 1]}`],
      materials: [[pieceId(stage, quality - 1, PLAIN_PARTS, 0), 5] as const],
      puts: `${digit}阶${QUALITIES[quality - 2]}`,
      makes: `${digit}阶${QUALITIES[quality - 1]}`,
      rebirth: rebirths[s]?.[quality > 3 ? 1 : 0] ?? 0,
    }));
  }),
);

/** A tool from the last tombs and shards raise the worn one. */
const tools: Recipe[] = [9, 10].flatMap((part, c) => {
  // Tools have variant 2 and are moved by 1,000, which keeps them apart from the pieces above:
  // stage 8 of part 9 is 50,852,092.
  const toolId = (stage: number): number => pieceId(stage, 5, part, 2) + 1000;
  const chain = part === 9 ? "摸金符" : "霁川尺";
  // The first step turns the tool of stage 7 into that of stage 8, and the second takes that
  // result on to stage 9. The extras double with it, from one piece and 200 shards to two pieces
  // and 400.
  return [1, 2].map((step) => ({
    id: 50_000 + part * 10 + step,
    itemId: toolId(7 + step),
    name: nameOf(toolId(7 + step)),
    topClass: ["5", "灵器打造"],
    subClass: [`${c + 1}`, chain],
    materials: [[toolId(6 + step), 1] as const],
    extras: [[pieceId(4, 5, part), step] as const, [SHARD, 200 * step] as const],
    puts: `佩戴中的${chain}已臻化境，世间再无更高之阶。`,
  }));
});

/**
 * Forty steps that rise by 2 after each four: the first four are 8, the last four 26.
 */
const forging = materials([
  {
    id: SHARD,
    name: "装备残片",
    icon: "dagger",
    desc: "分解旧装备所得的残片，打造装备时熔入炉中。",
    eatenBy: { 252: Array.from({ length: 40 }, (_, step) => 8 + 2 * Math.floor(step / 4)) },
  },
]);

/** Three of a kind make the next level. */
const gems: Recipe[] = items.item_stone
  .filter(({ quality }) => quality > 1)
  .map(({ id, name, quality }) => {
    // The type is read from two digits of the id: 30,520,001 would give 305 and then 5.
    const type = Math.floor(id / 100_000) % 100;
    // A gem of the level below has an id smaller by 10,000, so level 1 is filtered out, having
    // nothing beneath it. Recipe ids stay apart while quality is below 10, and below 41,501 where
    // the refining stones begin.
    return {
      id: 40_000 + type * 10 + quality,
      itemId: id,
      name,
      topClass: ["4", "道具合成"],
      subClass: [`${type}`, name.slice(2)],
      materials: [[id - 10_000, 3] as const],
    };
  });

/**
 * The second recipe uses the result of the first, so one of the best stones takes 50 of the plain
 * ones.
 */
const refiningStones: Recipe[] = [
  { id: 41_501, itemId: 10250001, name: "极品洗炼石", materials: [[10240001, 10] as const] },
  { id: 41_502, itemId: 10260001, name: "完美洗炼石", materials: [[10250001, 5] as const] },
].map((row) => ({ ...row, topClass: ["4", "道具合成"], subClass: ["15", "洗炼石"] }));

const COLOURS = ["白色", "蓝色", "紫色", "橙色", "红色", "金色"];
const STRENGTHENING_STONE = 10120001;

/** Shards by stage and quality; what was rare also gives stones. */
const old = equipment.item_equip.map(({ id, quality }) => {
  const stage = Math.floor(id / 100_000) % 100;
  // Half the shards that gear asks for at the same stage and quality, so making a piece and
  // breaking it up again loses shards. Stage 2 and quality 4 give 16 of them, and 4 strengthening
  // stones besides.
  const shards = [SHARD, stage * 2 ** (quality - 1)] as const;
  return {
    id,
    topClass: ["2", "装备"],
    subClass: [`${quality}`, `${COLOURS[quality - 1]}装备`],
    rewards: quality > 2 ? [shards, [STRENGTHENING_STONE, stage * (quality - 2)] as const] : [shards],
  };
});

export default {
  ...opens({ 252: {}, 27: {}, 28: {}, 901001: {} }),
  ...forging,
  get_way: [
    { id: 5, icon: wayIcons.forging, text: "打造装备", target: [252] },
    { id: 6, icon: wayIcons.composing, text: "合成装备", target: [901001] },
  ],
  compose: [...composed, ...tools, ...gear, ...gems, ...refiningStones],
  resolve: old,
} satisfies Content;
