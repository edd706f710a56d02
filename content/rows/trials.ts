/*
 * Assembles three timed trials from a short list of places and from the settings that trials and
 * dailyCopies keep under the same map id. Monsters are made for every tier up front and flattened
 * into their two tables, while scenes, help texts, showcase looks and blend rows are each mapped
 * from places. A map id missing from those settings would not stop the build: names fall back to
 * empty text, and types and ids to 0.
 */
import { dailyCopies } from "../../src/modules/dailyDungeon/dailyCopies";
import { SHOWN, trials } from "../../src/modules/lilian/trials";
import { copyMonster } from "../copyMonster";
import { trialBonus } from "../plan/economy";
import { materials } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";
import { bloodSoul, GATES, gateGuardian, goldToad, strengthOf, TIERS } from "../trialMonsters";

const [GOLD, ESSENCE, BLOOD] = [2051, 2061, 2391];
const [RAT, TOAD, SPIRIT, SOUL, LEECH] = [5101, 5102, 5103, 5104, 5105];

/** Where each is fought, what is said of it. */
const places = [
  {
    mapId: GOLD,
    res: 1005,
    model: TOAD,
    shown: goldToad(1),
    fees: [10, 10, 10, 20],
    rule: "1. 60秒内尽量多抓盗宝鼠，它们不还手，只会逃。<br/>2. 每抓6只，背满铜钱的三足金蟾现身，打它就会掉钱。",
  },
  {
    mapId: ESSENCE,
    res: 1006,
    model: SPIRIT,
    shown: gateGuardian(1, 0),
    fees: [10, 10, 10, 20],
    rule: "1. 八门轮流开启，须在关闭前击破守灵。<br/>2. 连破越多，真气越丰；每连破八门，八门齐开。",
  },
  {
    mapId: BLOOD,
    res: 1007,
    model: SOUL,
    shown: bloodSoul(1),
    fees: null,
    rule: "1. 血魄每次倒下都会重聚，一重强过一重。<br/>2. 血蛭爬到血魄身边会为它补血，先除之。<br/>3. 倒下即结算，已得的星芒不会丢失。",
  },
] as const;

/**
 * Put before the rule of each trial, so it ends with a line break of its own.
 */
const SWEEPING = "每日可挑战2次。通关后可扫荡，直接获得历史最高一次的收获。<br/>";

/**
 * A tier adds two monsters to GOLD, one for each gate to ESSENCE, and two to BLOOD. The gate's
 * place is worked into the tier number, so place 2 of tier 3 becomes 32; this stays unique for up
 * to ten gates.
 */
const monsters = Array.from({ length: TIERS }, (_, i) => i + 1).flatMap((tier) => {
  const match = { strength: strengthOf(tier), isHard: true };
  // For the two that run away. The toad's own speed of 170 stands after this spread and so
  // overrides 210, which only the rat keeps.
  const coward = { ...match, speed: 210 };
  return [
    copyMonster(GOLD, tier, RAT, { ...coward, name: "盗宝鼠", toughness: 0.15 }),
    copyMonster(GOLD, tier, TOAD, {
      ...coward,
      name: "三足金蟾",
      isBoss: true,
      speed: 170,
      toughness: 0.25,
      lines: ["呱！我的钱！"],
    }),
    ...GATES.map((gate, place) =>
      copyMonster(ESSENCE, tier * 10 + place, SPIRIT, { ...match, name: `${gate}守灵`, toughness: 0.5 }),
    ),
    copyMonster(BLOOD, tier, LEECH, { ...match, name: "血蛭", speed: 90, toughness: 0.2 }),
    copyMonster(BLOOD, tier, SOUL, {
      ...match,
      name: "血魄",
      isBoss: true,
      toughness: 0.15,
      lines: ["你的血……很香。", "倒下？不，我只是换一口气。"],
    }),
  ];
});

/**
 * The const assertion keeps the icon as the literal "scroll" instead of widening it to any string.
 */
const ticket = (id: number, name: string, desc: string) => ({ id, name, desc, icon: "scroll", ware: null }) as const;

/** Three fights against the clock, each for as much of one currency as one can carry. */
export default {
  ...opens({ 370: {}, 371: {}, 372: {} }),
  ...materials([
    ticket(20730005, "聚宝令", "使用后，今日聚宝试炼次数+1。"),
    ticket(20730006, "凝元令", "使用后，今日凝元试炼次数+1。"),
    ticket(20730011, "血魄令", "使用后，今日血魄试炼次数+1。"),
  ]),
  scene: places.map(({ mapId, res }) => ({
    id: mapId,
    name: trials.get(mapId)?.title ?? "",
    res,
    music: "scene_tomb",
    type: dailyCopies.get(mapId)?.sceneType ?? 0,
  })),
  monster: monsters.flatMap(({ monster }) => monster),
  monster_res: monsters.flatMap((rows) => rows.monster_res),
  exterior: places.map(({ model }) => ({ id: SHOWN + model, path: `still/${model}` })),
  rule_help: places.map(({ mapId, rule }) => ({
    id: dailyCopies.get(mapId)?.rule ?? 0,
    title: trials.get(mapId)?.title ?? "",
    text: SWEEPING + rule,
  })),
  blend: places.flatMap(({ mapId, shown, fees }) => {
    // The empty object lets an unknown map be destructured; showcase and awards are then
    // undefined, and the rows below take 0 as their id.
    const { title, showcase, awards, currency } = trials.get(mapId) ?? {};
    // The price row needs both this id and the fees of the place. BLOOD has null for fees, so it
    // gets only the showcase and the award preview.
    const feeId = dailyCopies.get(mapId)?.fees;
    return [
      { id: showcase ?? 0, note: `${title}里等着的怪物`, numbers: [shown] },
      { id: awards ?? 0, note: `${title}奖励预览`, numbers: [currency ?? 0, 1, trialBonus(mapId), 1] },
      ...(feeId && fees ? [{ id: feeId, note: `${title}扫荡价格（从第三个数起）`, numbers: fees }] : []),
    ];
  }),
} satisfies Content;
