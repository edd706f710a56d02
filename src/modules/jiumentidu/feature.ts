/*
 * Registers the governors' contest and the meeting with the client as one Feature object. It ties
 * window ids to their classes and atlases, puts the pages under two tabs, leads other functions to
 * the panel, and says what opens or closes in the scenes. The window classes come through dynamic
 * imports, so their code is loaded when a window's loader is called and not together with this
 * table.
 */
import { GlobalData } from "../../base/GlobalData";
import { SceneUtil } from "../../game/scene/SceneUtil";
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { PlayerModel } from "../player/PlayerModel";
import { jiumentiduFacts } from "./facts";
import {
  BOSS_FUNC,
  CHALLENGE_MAP,
  COUNTDOWN,
  DUEL_SCENE,
  FIELD_SCENE,
  FIGHT_SCENE,
  MEETING_FUNC,
  PANEL_FUNC,
} from "./governors";
import { JiuMenTiduCtrl } from "./JiuMenTiduCtrl";
import * as windows from "./tiduWindows";

const ATLASES = ["common", "item", "ride", "lilian", "team", "jiumentidu"].map((name) => `res/atlas/${name}.atlas`);
/**
 * The widgets that stand in the scenes take these atlases instead of the larger set of the pages
 * and dialogs.
 */
const IN_SCENE = ["common", "zhujiemian", "jiumentidu", "shekuangzhengduo"].map((name) => `res/atlas/${name}.atlas`);
const PLAYERS = 2;
const RESULT = ["res/atlas/common.atlas", "res/atlas/jiesuan.atlas"];

/**
 * Checked with satisfies, so a wrong shape fails to compile while the object keeps its own
 * narrower type.
 */
export default {
  controllers: [() => JiuMenTiduCtrl.instance],
  windows: [
    [windows.CONTEST, PANEL, () => import("./JiuMenTiduPanel"), ATLASES, 1, PANEL_FUNC],
    [windows.DAMAGE_PAGE, PANEL, () => import("./JiuMenTiduRankPanel"), ATLASES, 1, 0],
    [windows.MEETING, PANEL, () => import("./NineDoorFinalBasePanel"), ATLASES, 1, MEETING_FUNC],
    [windows.PRIVILEGES, DIALOG, () => import("./JiuMenTiduTequanPanel"), ATLASES, 0, 0],
    [windows.DAMAGE, DIALOG, () => import("./JiuMenTiduRankAlert"), ATLASES, 0, 0],
    [windows.BOSS_RESULT, DIALOG, () => import("./JiuMenTiduBossResult"), ATLASES, 0, 0],
    [windows.OVERVIEW, DIALOG, () => import("./NineDoorFinalOverviewAlert"), ATLASES, 0, 0],
    [windows.REWARDS, DIALOG, () => import("./NineDoorFinalRewardAlert"), ATLASES, 0, 0],
    [windows.ROBBERIES, DIALOG, () => import("./NineDoorFinalPvpListAlert"), ATLASES, 0, 0],
    [windows.REPORT, DIALOG, () => import("./NineDoorFinalBattleRecordAlert"), ATLASES, 0, 0],
    [windows.FACES, DIALOG, () => import("./NineDoorFinalMatchAlert"), ATLASES, 0, 0],
    [windows.FIGHT_RESULT, DIALOG, () => import("./NineDoorFinalBattleResultAlert"), RESULT, 0, 0],
    [windows.TIME, PANEL, () => import("./NineDoorFinalActivityTimeWidget"), IN_SCENE, 0, 0],
    [windows.ATTACKS, PANEL, () => import("./NineDoorFinalAttackGroupWidget"), IN_SCENE, 0, 0],
    [windows.NEWS, PANEL, () => import("./NineDoorFinalRecordWidget"), IN_SCENE, 0, 0],
    [windows.FIGHT_TIME, PANEL, () => import("./NineDoorFinalBattleTimeWidget"), IN_SCENE, 0, 0],
    [windows.BOSS_BAR, PANEL, () => import("./NineDoorFinalBossWidget"), IN_SCENE, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: PANEL_FUNC,
      label: "总督",
      icon: "btn_zongdu",
      panels: [[windows.CONTEST, "factionTiduRP"], [windows.DAMAGE_PAGE]],
    },
    { enterFuncId: PANEL_FUNC, label: "降魔", icon: "btn_xiangmo", panels: [[windows.MEETING]] },
  ],
  windowRules: { [windows.BOSS_RESULT]: { rank: 0 }, [windows.FIGHT_RESULT]: { rank: 0 } },
  ways: { [BOSS_FUNC]: () => PANEL_FUNC, [COUNTDOWN]: () => PANEL_FUNC },
  entries: {
    [COUNTDOWN]: {
      countdown: {
        kind: 1,
        event: "JIUMEN_TIDU_PNL_UPDATE",
        // Time left on the server's clock: a start at 5000 seen at 2000 leaves 3000, and the
        // result turns negative once the start has passed. bossStart is looked up on the shared
        // object at each call, so a function assigned there later is the one used.
        left: () => jiumentiduFacts.bossStart() - GlobalData.serverTime,
      },
    },
  },
  scenes: {
    [FIELD_SCENE]: { windows: [windows.TIME, windows.ATTACKS, windows.NEWS] },
    [DUEL_SCENE]: { isDuel: true },
    // Fights tell their end themselves.
    [FIGHT_SCENE]: {
      windows: [windows.FIGHT_TIME],
      // Both kinds of fight share this scene type, so the map decides: the boss's map gets his
      // life bar, any other map sets the player hunting at once.
      begin: () => {
        if (SceneUtil.currSceneId === CHALLENGE_MAP) WindowManager.instance.openPanel(windows.BOSS_BAR);
        else PlayerModel.instance.hunt(PLAYERS);
      },
      // Runs after robberies as well, where begin has not opened the bar.
      leave: () => void WindowManager.instance.close(windows.BOSS_BAR),
      settle: () => {},
    },
  },
} satisfies Feature;
