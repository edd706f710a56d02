/*
 * Describes one map on which two kinds of coffins stand, what each kind holds at five levels, and
 * the limits on gathering them. The cells become the map's npcs, whose ids lead to the two coffin
 * rows, while the rewards are keyed by level and coffin type instead.
 */
import { treasureBrings } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const MAP = 2171;
const [PARTNER, PET] = [5102, 5103];
const [GOLD, JADE] = [3010002, 3010003];
/**
 * Types of the reward rows: jade pairs with the pet's treasures, gold with the partner's. The
 * order is the reverse of PARTNER and PET.
 */
const [JADE_COFFIN, GOLD_COFFIN] = [1, 2];
const TREASURE = 5;
/**
 * Each level makes two reward rows, one for each coffin, so ten in all.
 */
const LEVELS = [1, 40, 50, 60, 70];

/** Where coffins come down, by turns of one kind and the other. */
const places = [
  [18, 24],
  [30, 20],
  [44, 24],
  [50, 34],
  [22, 34],
  [36, 32],
  [14, 44],
  [28, 46],
  [42, 46],
  [52, 48],
] as const;

/**
 * The gathering times passed in here, 3000 and 4000, are written again in blend row 28003, partner
 * first, and must stay equal.
 */
const coffin = (id: number, name: string, model: number, gatherMs: number) => ({
  id,
  name,
  model,
  gatherMs,
  scale: 1,
  funcId: TREASURE,
  distance: 120,
});

/** Coffins full of treasures fall from the sky, twice an hour. */
export default {
  ...opens({ 131: { uiName: "btn_tianjiangbaozang.png" } }),
  scene: [
    {
      id: MAP,
      name: "天降宝藏",
      res: 1009,
      type: 17,
      music: "scene_valley",
      npcs: places.map((cell, i) => [i % 2 ? PET : PARTNER, cell, 0] as const),
    },
  ],
  npc: [coffin(PARTNER, "伙伴金棺", GOLD, 3000), coffin(PET, "宠物玉椁", JADE, 4000)],
  scene_riches: LEVELS.flatMap((level) => [
    { level, type: JADE_COFFIN, rewards: treasureBrings.pet(level) },
    { level, type: GOLD_COFFIN, rewards: treasureBrings.partner(level) },
  ]),
  daily_mode: [{ id: 17, icon: "baozang", isCounted: 1, go: 1, target: 131, funcId: 131, name: "天降宝藏" }],
  blend: [
    { id: 28001, note: "天降宝藏的棺椁：伙伴金棺、宠物玉椁", numbers: [PARTNER, PET] },
    { id: 28002, note: "每日可采集的棺椁", numbers: [20] },
    { id: 28003, note: "采集时间（毫秒）：伙伴金棺、宠物玉椁", numbers: [3000, 4000] },
    { id: 28004, note: "棺椁刷新间隔（秒）", numbers: [60] },
  ],
} satisfies Content;
