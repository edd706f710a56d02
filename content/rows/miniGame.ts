/*
 * Lists two small games with their levels and the scenes these are played in. One helper turns a
 * list of names into level rows, so the length of a list decides how many levels its game has.
 */
import { miniGameBrings } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const [BRONZE_GATE, ZOMBIES, GAME_SCENE] = [3, 4, 32];
const [ALLEY, FORECOURT, HALL] = [2361, 2363, 2364];

const levels = (game: number, names: readonly string[], mapOf: (level: number) => number) =>
  names.map((name, i) => {
    // Counted from 1; the rewards and the map are both chosen by this number.
    const level = i + 1;
    return { game, level, name, rewards: miniGameBrings(level), open: 1, mapId: mapOf(level) };
  });

/**
 * Order matters: the first three are set in FORECOURT, the other three in HALL.
 */
const gates = ["青铜门前", "石俑甬道", "倍灯长廊", "分水石殿", "千俑大阵", "铜王寝宫"];

export default {
  ...opens({ 251: { place: 44, uiName: "btn_xiaoyouxi.png" }, 902602: {}, 902603: {} }),
  mini_game: [
    { id: BRONZE_GATE, name: "倒斗秘境" },
    { id: ZOMBIES, name: "粽子狂潮" },
  ],
  mini_game_lv: [
    ...levels(BRONZE_GATE, gates, (level) => (level <= 3 ? FORECOURT : HALL)),
    ...levels(ZOMBIES, ["阴风巷口", "白骨长街", "毒雾义庄", "铁甲尸阵", "尸王出巷"], () => ALLEY),
  ],
  scene: [
    { id: ALLEY, name: "僵尸巷", res: 1080, music: "scene_tomb", type: GAME_SCENE, starts: [[31, 60]] },
    { id: FORECOURT, name: "青铜门前庭", res: 1082, music: "scene_tomb", type: GAME_SCENE, starts: [[31, 40]] },
    { id: HALL, name: "青铜门内殿", res: 1083, music: "scene_tomb", type: GAME_SCENE, starts: [[31, 40]] },
  ],
} satisfies Content;
