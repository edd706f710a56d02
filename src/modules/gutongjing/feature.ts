/*
 * Describes the feature to the core as plain data: its controller, windows, tabs and scene. Views
 * stand behind import(), so a module is loaded only when its loader is called. Both editions
 * register the same five views under their own window ids, which is how a view such as the skills
 * window can tell from its panelId which edition it serves.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { GuTongJingCtrl } from "./GuTongJingCtrl";
import { ALL_ZONES, edition, IN_SCENE, MIRROR_SCENE, SKILL_ALERT } from "./mirror";

/**
 * Each name becomes a path, so item gives res/atlas/item.atlas. All windows below share this one
 * list.
 */
const ATLASES = ["common", "item", "gutongjing", "zhujiemian", "qilingpaihang", "top"].map(
  (name) => `res/atlas/${name}.atlas`,
);
/**
 * The ids come from mirror.ts, where the views and the model's edition find them too, so that
 * opening and registering agree.
 */
const { normal, activity } = edition;

/**
 * Each panel id in the tabs also has an entry under windows, and a new tab needs both. The tabs
 * form two sets of five with the same labels and icons, told apart by enterFuncId; only the
 * entrances carry red points, three for the normal edition and one for the other. The check with
 * satisfies keeps the literal types of the object.
 */
export default {
  controllers: [() => GuTongJingCtrl.instance],
  windows: [
    [normal.entrance, PANEL, () => import("./GutongjingPanel"), ATLASES, 1, normal.func],
    [normal.skills, PANEL, () => import("./GutongjingSkill"), ATLASES, 1, 81001],
    [normal.ranking, PANEL, () => import("./GutongjingRankPanel"), ATLASES, 1, 81002],
    [activity.entrance, PANEL, () => import("./GutongjingPanel"), ATLASES, 1, activity.func],
    [activity.skills, PANEL, () => import("./GutongjingSkill"), ATLASES, 1, 81101],
    [activity.ranking, PANEL, () => import("./GutongjingRankPanel"), ATLASES, 1, 81102],
    [normal.zones, PANEL, () => import("./GutongjingBattleAreaRank"), ATLASES, 1, 81003],
    [activity.zones, PANEL, () => import("./GutongjingBattleAreaRank"), ATLASES, 1, activity.func],
    [activity.teams, PANEL, () => import("./GutongjingTeamPanel"), ATLASES, 1, activity.func],
    [ALL_ZONES, PANEL, () => import("./GutongjingBattleAreaAll"), ATLASES, 1, 0],
    [normal.teams, PANEL, () => import("./GutongjingTeamPanel"), ATLASES, 1, 81004],
    [SKILL_ALERT, DIALOG, () => import("./GutongjingSkillAlert"), ATLASES, 0, 0],
    [IN_SCENE, PANEL, () => import("./GutongjingScene"), ATLASES, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: normal.func,
      label: "古镜",
      icon: "btn_gutongjing",
      panels: [[normal.entrance, "gutongjingBossRp", "gutongjingChatRp", "gutongjingChatRp1"]],
    },
    { enterFuncId: normal.func, label: "武器", icon: "btn_jingwuqi", panels: [[normal.skills]] },
    { enterFuncId: normal.func, label: "排行", icon: "btn_jingpaihang", panels: [[normal.ranking]] },
    { enterFuncId: normal.func, label: "战区", icon: "btn_jingzhanqu", panels: [[normal.zones]] },
    { enterFuncId: normal.func, label: "登顶", icon: "btn_dengding", panels: [[normal.teams]] },
    {
      enterFuncId: activity.func,
      label: "古镜",
      icon: "btn_gutongjing",
      panels: [[activity.entrance, "gutongjingBossActivityRp"]],
    },
    { enterFuncId: activity.func, label: "武器", icon: "btn_jingwuqi", panels: [[activity.skills]] },
    { enterFuncId: activity.func, label: "排行", icon: "btn_jingpaihang", panels: [[activity.ranking]] },
    { enterFuncId: activity.func, label: "战区", icon: "btn_jingzhanqu", panels: [[activity.zones]] },
    { enterFuncId: activity.func, label: "登顶", icon: "btn_dengding", panels: [[activity.teams]] },
  ],
  // The waves tell how they have gone, and the last one the end.
  scenes: { [MIRROR_SCENE]: { windows: [IN_SCENE], settle: () => {} } },
} satisfies Feature;
