/*
 * Turns the three kinds into rows of rising worth and adds the scene, the daily limits and the
 * messages that go with them. A kind's place in the list gives its id and scales its award, so
 * reordering the list changes both.
 */
import { ROAD } from "../../src/modules/fairy/rules";
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { BURIED_CHEST, CHOSEN_GEM, REFINING_STONE, SCROLL_OF_WISDOM } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const MINUTE = 60_000;
const AWAY = 20 * MINUTE;

/** [name, price, quality, look] */
const kinds = [
  ["顾清商", 0, 3, 43001],
  ["柳惊鸿", 50, 4, 43002],
  ["沈凤仪", 150, 5, 43003],
] as const;

/**
 * The second kind brings 300,000 copper, 16 stones, 2 gems and 50 bound ingots; the third has a
 * chest in place of the ingots.
 */
export default {
  ...opens({ 901800: { more: 2, uiName: "btn_yabiao.png" } }),
  fairy: kinds.map(([name, price, quality, showId], i) => ({
    id: i + 1,
    name,
    price,
    quality,
    showId,
    ms: AWAY,
    award: [
      [COPPER, 150_000 * (i + 1)],
      [REFINING_STONE, 8 * (i + 1)],
      [i === 0 ? SCROLL_OF_WISDOM : CHOSEN_GEM, i === 0 ? 10 : i + 1],
      i === 2 ? [BURIED_CHEST, 1] : [BOUND_INGOT, 20 + 30 * i],
    ] as const,
  })),
  scene: [{ id: ROAD, name: "镖路", res: 1017, music: "scene_highland", type: 183 }],
  blend: [
    { id: 31006, note: "每日可协助押镖的次数", numbers: [5] },
    { id: 31007, note: "每辆镖车可被协助的次数", numbers: [3] },
    { id: 31008, note: "每日可派出的镖车", numbers: [3] },
  ],
  erorr_code: [
    { code: 43241, text: "镖车已经抵达" },
    { code: 43242, text: "同帮会玩家不可协助" },
  ],
} satisfies Content;
