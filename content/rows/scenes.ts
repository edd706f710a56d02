import type { Content } from "../table";

const VILLAGER = 5001;

/** Where one plays: the field, the gate in it, a tomb of its own, and two highlands side by side. */
export default {
  scene: [
    { id: 1001, name: "青铜谷", res: 1001, music: "scene_valley", reviveMs: 5000, npcs: [[VILLAGER, [0, 0], 0]] },
    { id: 1002, name: "沙海之门", res: 1001, type: 1, reviveMs: 5000 },
    { id: 1101, name: "幽冥地宫", res: 1002, music: "scene_tomb", type: 10, reviveMs: 5000 },
    { id: 10031, name: "云顶西原", res: 1003, music: "scene_highland" },
    { id: 10032, name: "云顶东原", res: 1004, music: "scene_highland" },
  ],
  scene_group: [
    { mapId: 10031, groupId: 3, neighbours: [10032] },
    { mapId: 10032, groupId: 3, offsetX: 2048, unlockNpc: 5003, costItem: [[90330001, 1000]], neighbours: [10031] },
  ],
  npc: [
    { id: VILLAGER, model: 4001, name: "老掌柜", scale: 1, distance: 100 },
    { id: 5002, model: 4002, name: "古文先生", scale: 1, distance: 100 },
    { id: 5003, model: 4003, name: "守关人", scale: 1, distance: 300 },
  ],
} satisfies Content;
