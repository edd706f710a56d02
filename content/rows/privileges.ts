import type { Content } from "../table";

/** What a node of a privilege level stands for. */
const EQUIPMENT_BAG = 2;
const BAG = 3;
const GEM_PIT = 9;

const HIGHEST = 15;
const PIT_LEVEL = 4;

export default {
  privilege: Array.from({ length: HIGHEST + 1 }, (_, level) => ({
    level,
    nodes: [[EQUIPMENT_BAG, level * 10], [BAG, level * 10], ...(level < PIT_LEVEL ? [] : [[GEM_PIT, 1]])],
  })),
  promotion: [{ level: 0, name: "凡身", realm: "凡身" }],
} satisfies Content;
