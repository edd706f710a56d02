/*
 * Lays out the scenes, the figures that stand in them and the ways between them. A scene lists its
 * figures by id and cell, and the npc rows say what each one is and does. Portals join the valley
 * with the tomb and with the western highland, while the two highlands are joined as neighbours in
 * one scene group.
 */
import type { Content } from "../table";

const VILLAGER = 5001;
/**
 * Not in the list of any scene: the group of the western highland names him and his own row gives
 * his cell. The eastern highland names him as its unlockNpc, at a cost of 1000 copper.
 */
const GATE_KEEPER = 5003;
const WAY_UP = 5004;
const WAY_DOWN = 5005;
/**
 * Stands in the valley twice, from a single npc row.
 */
const JAR = 5006;
const WAY_IN = 5007;
/**
 * Its portal is 0, which is the id of no scene here, unlike the other ways, which name their goal.
 */
const WAY_OUT = 5008;
const GATHERING = 9;
const PORTAL = 13;

/** Where one plays: the field, the gate in it, a tomb of its own, and two highlands side by side. */
export default {
  scene: [
    {
      id: 1001,
      name: "青铜谷",
      res: 1001,
      music: "scene_valley",
      reviveMs: 5000,
      isInvincible: 1,
      npcs: [
        [VILLAGER, [24, 20], 0],
        [WAY_UP, [17, 24], 0],
        [WAY_IN, [32, 19], 0],
        [JAR, [31, 30], 0],
        [JAR, [14, 33], 0],
      ],
    },
    { id: 1002, name: "沙海之门", res: 1001, type: 1 },
    {
      id: 1101,
      name: "幽冥地宫",
      res: 1002,
      music: "scene_tomb",
      type: 11,
      reviveMs: 5000,
      isInvincible: 1,
      npcs: [[WAY_OUT, [26, 40], 0]],
    },
    {
      id: 10031,
      name: "云顶西原",
      res: 1003,
      music: "scene_highland",
      reviveMs: 5000,
      npcs: [[WAY_DOWN, [20, 46], 0]],
    },
    { id: 10032, name: "云顶东原", res: 1004, music: "scene_highland", reviveMs: 5000 },
  ],
  scene_group: [
    { mapId: 10031, groupId: 3, npc: [GATE_KEEPER], neighbours: [10032] },
    {
      mapId: 10032,
      groupId: 3,
      offsetX: 1920,
      unlockNpc: GATE_KEEPER,
      costItem: [[90330001, 1000]],
      neighbours: [10031],
    },
  ],
  npc: [
    { id: VILLAGER, model: 4001, name: "老掌柜", scale: 1, distance: 100 },
    { id: 5002, model: 4002, name: "古文先生", scale: 1, distance: 100 },
    { id: GATE_KEEPER, model: 4003, cell: [55, 38], name: "守关人", scale: 1, distance: 300 },
    { id: WAY_UP, model: 4012, name: "通往云顶", scale: 1, funcId: PORTAL, distance: 120, portal: [10031] },
    { id: WAY_DOWN, model: 4012, name: "返回青铜谷", scale: 1, funcId: PORTAL, distance: 120, portal: [1001] },
    { id: WAY_IN, model: 4012, name: "幽冥地宫·墓主藏宝", scale: 1, funcId: PORTAL, distance: 120, portal: [1101] },
    { id: WAY_OUT, model: 4012, name: "离开地宫", scale: 1, funcId: PORTAL, distance: 120, portal: [0] },
    { id: JAR, model: 4011, name: "古陶罐", scale: 1.7, funcId: GATHERING, distance: 120, gatherMs: 3000 },
  ],
} satisfies Content;
