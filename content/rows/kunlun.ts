/*
 * Defines the guild party at the pool: its scene, two bathing outfits, the activity entry and the
 * limits on bathing, soap and double rewards.
 */
import { COPPER, EXPERIENCE } from "../../src/modules/player/currencies";
import { REFINING_STONE } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

/**
 * PARTY serves as opening key, activity id, function and reminder target, and SCENE_TYPE ties the
 * activity to the scene.
 */
const [PARTY, SCENE_TYPE] = [144, 22];
/**
 * The blend values are in milliseconds: 600,000 for a day's bathing and 300,000 for double
 * rewards.
 */
const MINUTE = 60_000;

export default {
  ...opens({ [PARTY]: { uiName: "btn_paidui.png" } }),
  scene: [{ id: 2251, name: "昆仑瑶池", res: 1071, music: "scene_highland", type: SCENE_TYPE, isProtected: 1 }],
  exterior: [
    { id: 20000001, name: "浴袍", path: "role/bath_1", type: 1 },
    { id: 20000002, name: "浴袍", path: "role/bath_2", type: 1 },
  ],
  activity_all: [
    {
      id: PARTY,
      name: "帮会派对",
      time: "每小时10分与40分，各10分钟",
      sceneType: SCENE_TYPE,
      picture: "paidui",
      awards: [
        [EXPERIENCE, 100_000],
        [COPPER, 500_000],
        [REFINING_STONE, 20],
      ] as const,
      action: 1,
      funcId: PARTY,
      reminds: 1,
      remindsOf: PARTY,
      order: 11,
    },
  ],
  blend: [
    { id: 30001, note: "帮会派对：每日最长沐浴时间（毫秒）", numbers: [10 * MINUTE] },
    { id: 30002, note: "帮会派对：捞肥皂次数", numbers: [10] },
    { id: 30004, note: "帮会派对：水槽长度", numbers: [100] },
    { id: 30006, note: "帮会派对：双倍奖励最长时间（毫秒）", numbers: [5 * MINUTE] },
    { id: 30009, note: "帮会派对：肥皂移动一格的毫秒数", numbers: [30] },
  ],
} satisfies Content;
