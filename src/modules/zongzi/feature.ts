/*
 * Declares the windows of the boss pages and the tabs that lead to them. A window's code is
 * imported only when its loader runs, while the tabs name windows by number and need no import.
 * The first two tabs repeat the numbers and red points of FIELD_PAGES and HOME_PAGES in linkPages,
 * in the same order, so a change to one list belongs in the other too.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { BOSS_ATLASES } from "./bossWindows";

/**
 * Shared by the three tabs as their enterFuncId, which is what puts them in one row.
 */
const BOSSES = 61;

/** All that leads to bosses stands in one row, whichever feature shows them. */
export default {
  windows: [
    [80, PANEL, () => import("./VIPBossHomePanel"), BOSS_ATLASES, 1, 42],
    [400, PANEL, () => import("./ChaoXueBossPanel"), BOSS_ATLASES, 1, 901200],
    [224, PANEL, () => import("./JiuMenZhuXieBossPanel"), BOSS_ATLASES, 1, 142],
    // The older generation, which no entry leads to.
    [901221, PANEL, () => import("../multiBoss/MultiBossPanel"), BOSS_ATLASES, 1, 0],
    [901222, PANEL, () => import("../threeWorlds/ThreeWorldsPanel"), BOSS_ATLASES, 1, 0],
    [901223, PANEL, () => import("../bossHome/BossHomePanel"), [...BOSS_ATLASES, "res/atlas/boss_home.atlas"], 1, 0],
    [901204, DIALOG, () => import("./CommonBossRewordAlert"), BOSS_ATLASES, 0, 0],
    [901205, DIALOG, () => import("./AiBossDialog"), BOSS_ATLASES, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: BOSSES,
      label: "野外首领",
      icon: "btn_yewaishouling",
      panels: [
        [901201, "singleBossRP"],
        [40, "multiBossRP"],
        [224, "yunMengBossRP"],
      ],
    },
    {
      enterFuncId: BOSSES,
      label: "首领之家",
      icon: "btn_shoulingzhijia",
      panels: [
        [75, "threeWorldsRP"],
        [400, "shenYuBossRP"],
        [80, "bossHomeRP"],
      ],
      place: 1,
    },
    { enterFuncId: BOSSES, label: "剧情粽子", icon: "btn_juqingzongzi", panels: [[901202, "storyBossRP"]], place: 2 },
  ],
} satisfies Feature;
