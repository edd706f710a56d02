/*
 * Declares to the core what the teams bring along: their controller, windows, tab, a way in and
 * the scenes they fight in. The window classes are imported through functions, so their modules
 * load on demand. Only the result of scene 9 is computed here, from the wave counts in the model.
 */
import { BlendCfg } from "../config/BlendCfg";
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { MIRROR_MAP } from "../gutongjing/mirror";
import { featureResults } from "../result/featureResults";
import { TeamBattleCtrl } from "./TeamBattleCtrl";
import { TeamBattleModel } from "./TeamBattleModel";

/**
 * The view shown during the fight gets its own, shorter list of atlases, without the team's.
 */
const IN_FIGHT = ["common", "top", "zhujiemian", "jiumenliansai"].map((name) => `res/atlas/${name}.atlas`);
const ATLASES = ["common", "item", "ride", "lilian", "top", "team"].map((name) => `res/atlas/${name}.atlas`);
const HALL = 341;
/**
 * Named because the window list and the scenes below must use the same ids.
 */
const [TEAM_MATES, REWARDS] = [1294, 901902];
const LEAST_WAVES = 10714;

/**
 * Several window ids stand here as plain numbers and again in teamWindows.ts, so a change must be
 * made in both. The tab's panels refer to the same ids.
 */
export default {
  controllers: [() => TeamBattleCtrl.instance],
  windows: [
    [TEAM_MATES, PANEL, () => import("./ZDTeamView"), IN_FIGHT, 0, 0],
    [2650, PANEL, () => import("./TeamListPanel"), ATLASES, 1, 0],
    [2651, PANEL, () => import("./TeamJoinPanel"), ATLASES, 1, 0],
    [2652, PANEL, () => import("./TeamMine"), ATLASES, 1, 0],
    [2655, PANEL, () => import("./TeamCopyAskAlert"), ATLASES, 1, 0],
    [117, PANEL, () => import("./TeamBattleRankPanel"), ATLASES, 1, 0],
    [901901, PANEL, () => import("./TeamBattlePanel"), ATLASES, 1, 43],
    [98, DIALOG, () => import("./TeamMatchAlert"), ATLASES, 0, 0],
    [2653, DIALOG, () => import("./TeamInviteAlert"), ATLASES, 0, 0],
    [2654, DIALOG, () => import("./TeamTargetAlert"), ATLASES, 0, 0],
    [2630, DIALOG, () => import("./TeamBuffMarriageAlert"), ATLASES, 0, 0],
    [2631, DIALOG, () => import("./TeamBuffGuildAlert"), ATLASES, 0, 0],
    [97, DIALOG, () => import("./TeamCopyRoomAlert"), ATLASES, 0, 0],
    [901903, DIALOG, () => import("./TeamCopyInviteAlert"), ATLASES, 0, 0],
    [2633, PANEL, () => import("./TeamCallNotice"), ATLASES, 0, 0],
    [107, PANEL, () => import("./TeamBattleTop"), ATLASES, 0, 0],
    [REWARDS, PANEL, () => import("./TeamBattleAwardPanel"), ATLASES, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: HALL,
      label: "组队",
      icon: "btn_zudui",
      panels: [[901901, "teamBattleRP"], [2650], [2651, "teamJoinRP"], [2652], [2655, "teamInviteRP"], [117]],
      place: 4,
    },
  ],
  ways: {
    /** The team's way into the mirror. */
    82000: () => {
      // Opens the team list with the mirror's map and a 1 as its arguments.
      WindowManager.instance.openPanel(2650, [MIRROR_MAP, 1]);
      return 0;
    },
  },
  scenes: {
    9: {
      windows: [TEAM_MATES, REWARDS],
      won: (ending) => {
        const { isMaxWave, maxWare, doneWave, myRecordLevel } = TeamBattleModel.Instance;
        // A missing parameter counts as 0, so it sets no lower bound.
        const [least = 0] = BlendCfg.instance.getIntParam(LEAST_WAVES) ?? [];
        const waves = Math.max(least, isMaxWave ? maxWare : doneWave);
        // The waves reported never fall below the configured least: with 5 as least and 3 done, 5
        // is passed on. The last argument looks at doneWave itself, so that bound can't make it
        // true. Equalling the record is enough, 12 against 12, but 0 waves never is.
        return featureResults.getResultTeamBattle(ending, waves, doneWave > 0 && doneWave >= myRecordLevel);
      },
    },
    64: { windows: [TEAM_MATES] },
  },
} satisfies Feature;
