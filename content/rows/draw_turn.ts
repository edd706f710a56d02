/*
 * Fills the slots of two prize wheels and sets what a turn costs. The first wheel has three
 * rounds, where big prizes come first and plain ones fill up to twelve slots; the second has two
 * rounds of pets followed by plain prizes in triple counts. Both go through the same helper, which
 * numbers the slots, and the tables at the end take their rounds from the same lists and counts as
 * the slots do.
 */
import { pets, tokenOf } from "../companions";
import { materials } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];
type Prize = readonly [itemId: number, count: number, rate: number];

const PET = 61;
const [ROUNDS, PETS] = [1, 3];
const [WHEEL, PET_WHEEL] = [902517, 902518] as const;
const [TOKEN, BELL] = [18242513, 18242514];
const [GEM, STAR_SAND, COPPER_BAG, STONE, SCROLL, REFINING, TICKET, KEY, PEARL] = [
  31850001, 17330001, 20130001, 10120001, 20230001, 10240001, 18242511, 18262503, 17850001,
];
/**
 * For example, tool(1, 9) is 50,752,092 and tool(2, 10) is 50,852,102.
 */
const tool = (step: number, part: number): number => 50_652_002 + step * 100_000 + part * 10;

const plain: readonly Prize[] = [
  [COPPER_BAG, 3, 160],
  [STONE, 30, 160],
  [SCROLL, 3, 150],
  [STAR_SAND, 10, 130],
  [REFINING, 2, 120],
  [GEM, 1, 90],
  [TICKET, 2, 80],
  [PEARL, 2, 60],
  [KEY, 1, 30],
];

/** The big prizes of each round; what is left of the twelve slots is plain. The last round can be drawn from for ever. */
const rounds: readonly (readonly Item[])[] = [
  [
    [tool(1, 9), 1],
    [GEM, 20],
    [TICKET, 30],
  ],
  [[tool(2, 10), 1]],
  [],
];
const BIG_RATE = 20;
/**
 * With the nine plain prizes these make exactly twelve, which the last round needs because it has
 * no big ones.
 */
const MORE: readonly Prize[] = [
  [COPPER_BAG, 6, 10],
  [STONE, 60, 6],
  [GEM, 3, 4],
];

/**
 * The id is built from wheel, round and place: the first slot of round 2 on wheel 1 is 1201.
 * Places must stay below 100 and rounds below 10, or ids would run into each other.
 */
const unit = (
  turnId: number,
  roundId: number,
  place: number,
  [itemId, count]: Item,
  showrate: number,
  isDrop: 0 | 1,
) => ({
  unitId: turnId * 1000 + roundId * 100 + place + 1,
  turnId,
  roundId,
  item: [[itemId, count] as const],
  showrate,
  isDrop,
  startLimit: 0,
});
const SLOTS = 12;

const roundUnits = rounds.flatMap((big, r) => {
  // Round 1 has three big prizes and so takes the nine plain ones; round 2 has one and takes two
  // of MORE as well.
  const others = [...plain, ...MORE].slice(0, SLOTS - big.length);
  // What the big prizes take comes from the first of the plain ones: all rates together are a thousand.
  const rest = 1000 - big.length * BIG_RATE - others.slice(1).reduce((sum, [, , rate]) => sum + rate, 0);
  // In round 1 the first plain prize gets 1000 - 60 - 820 = 120 instead of its listed 160; in
  // round 3, without big prizes, it keeps 160.
  return [
    ...big.map((item, i) => unit(ROUNDS, r + 1, i, item, BIG_RATE, 1)),
    ...others.map(([itemId, count, rate], i) =>
      unit(ROUNDS, r + 1, big.length + i, [itemId, count], i === 0 ? rest : rate, 0),
    ),
  ];
});

const PET_ROUNDS = 2;
const [PET_RATE, PET_REST] = [20, 105];
const petUnits = Array.from({ length: PET_ROUNDS }, (_, r) => {
  const best = pets.filter(({ quality }) => quality > 4);
  // Round 2 goes on where round 1 stopped, and the remainder wraps around: with four such pets it
  // shows the fourth, first and second. An empty list yields undefined, which the flatMap drops.
  const shown = [0, 1, 2]
    .map((i) => best[(r * 3 + i) % best.length])
    .flatMap((pet) => (pet ? [tokenOf(PET, pet)] : []));
  const prizes: readonly Item[] = [
    ...shown.map((id): Item => [id, 10]),
    ...plain.slice(0, SLOTS - shown.length).map(([itemId, count]): Item => [itemId, count * 3]),
  ];
  return prizes.map((item, i) => {
    const isPet = i < shown.length;
    // The startLimit must come after the spread, since unit sets it to 0.
    return { ...unit(PETS, r + 1, i, item, isPet ? PET_RATE : PET_REST, 1), startLimit: isPet ? 1 : 0 };
  });
}).flat();

const THREE = Array.from({ length: 60 }, () => 3);

export default {
  ...opens({ [WHEEL]: { place: 15, uiName: "btn_duobao.png" }, [PET_WHEEL]: {} }),
  ...materials([
    { id: TOKEN, name: "轮盘令", icon: "token", desc: "可转动夺宝转盘一次。", eatenBy: { [WHEEL]: THREE } },
    {
      id: BELL,
      name: "灵宠铃",
      icon: "seal",
      desc: "铃声可唤灵宠，集齐三枚可转动灵宠转盘。",
      eatenBy: { [PET_WHEEL]: THREE },
    },
  ]),
  draw_turn: [
    ...rounds.map((_, r) => ({
      turnId: ROUNDS,
      roundId: r + 1,
      costItem: [[TOKEN, 1] as const],
      drawDiscount: [[10, 90] as const],
    })),
    ...Array.from({ length: PET_ROUNDS }, (_, r) => ({ turnId: PETS, roundId: r + 1, costItem: [[BELL, 3] as const] })),
  ],
  draw_turn_unit: [...roundUnits, ...petUnits],
} satisfies Content;
