/*
 * Makes three packs for each of five functions, one free, one with a plain cost and one bought as
 * a recharge product, and adds a separate product for one yuan. The recharge table is derived from
 * the packs, so a price is changed in one place.
 */
import { partners, tokenOf } from "../companions";
import { payBrings } from "../plan/economy";
import type { Content } from "../table";

const [INGOT, COPPER, STONE, GEM] = [90140001, 90330001, 10120001, 31850001];
const ONE_YUAN = 2320;
const firstProduct = 2321;

/** Each function that opens brings a free pack, and behind it what is worth a payment. */
const occasions = [
  [371, "试炼助力"],
  [165, "竞技助力"],
  [181, "霓裳助力"],
  [182, "天眼助力"],
  [90010, "古城助力"],
] as const;
const packs = occasions.flatMap(([funcId, name], i) => {
  // The place in occasions sets type, ids and amounts: the first has ids 10, 11 and 12, the second
  // 20, 21 and 22, with twice the copper. Reordering the list renumbers the packs.
  const shared = { funcId, type: i + 1 };
  const id = 10 * (i + 1);
  return [
    {
      ...shared,
      id,
      name: `${name}·初赠`,
      cost: 0,
      rewards: [
        [COPPER, 50_000 * (i + 1)],
        [STONE, 10 * (i + 1)],
      ] as const,
    },
    {
      ...shared,
      id: id + 1,
      name: `${name}·精选`,
      cost: 100 * (i + 1),
      priceB: 100 * (i + 1),
      rewards: [
        [GEM, 3 + i],
        [STONE, 40 * (i + 1)],
      ] as const,
    },
    {
      ...shared,
      id: id + 2,
      name: `${name}·豪华`,
      cost: 30,
      rechargeId: firstProduct + i,
      rewards: payBrings(80, i),
    },
  ];
});

/** She comes along for a yuan. */
const guest = partners.filter(({ look }) => look === "healer");

/**
 * Having a rechargeId at all is what marks a pack as a product, so the other packs must not carry
 * the field, not even as 0.
 */
export default {
  limit_pack: packs,
  recharge: [
    ...packs.flatMap(({ name, ...pack }) =>
      "rechargeId" in pack
        ? [
            {
              index: pack.rechargeId,
              name,
              productId: `limited_${pack.id}`,
              productName: name,
              price: pack.cost,
              rewards: [[INGOT, 10 * pack.cost] as const],
            },
          ]
        : [],
    ),
    {
      index: ONE_YUAN,
      name: "1元礼包",
      productId: "one_yuan",
      productName: "1元礼包",
      price: 1,
      rewards: [[INGOT, 10] as const, ...guest.map((partner) => [tokenOf(51, partner), 1] as const)],
    },
  ],
} satisfies Content;
