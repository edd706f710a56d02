import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import mission from "../mission/feature";
import { forMembers, isMember } from "./forMembers";
import { JiazuCtrl } from "./JiazuCtrl";

const ATLASES = ["common", "item", "jiazu"].map((name) => `res/atlas/${name}.atlas`);
const [GUILD, LIST] = [2430, 2432];

export default {
  controllers: [() => JiazuCtrl.instance],
  // The invitation to join comes with the first word of the own guild, if the game knows by then what is open.
  after: [mission],
  windows: [
    [GUILD, PANEL, () => import("./JiazuPanel"), ATLASES, 1, 456],
    [LIST, PANEL, () => import("./JiazuListPanel"), ATLASES, 1, 471],
    [2431, PANEL, () => import("./JiazuDatingPanel"), ATLASES, 1, 470],
    [2438, PANEL, () => import("./JiazuJuanxianPanel"), ATLASES, 1, 85031],
    [2437, PANEL, () => import("./JiazuTaskPanel"), ATLASES, 1, 85021],
    [2433, DIALOG, () => import("./JiazuCreateAlert"), ATLASES, 0, 0],
    [2435, DIALOG, () => import("./JiazuShenpiSetAlert"), ATLASES, 0, 0],
    [2446, DIALOG, () => import("./JiazuJuanxianRewardAlert"), ATLASES, 0, 0],
    [901801, DIALOG, () => import("./JiazuExamineAlert"), ATLASES, 0, 0],
    [901802, PANEL, () => import("./JiazuRankPanel"), ATLASES, 1, 0],
    [901803, DIALOG, () => import("./JiazuRSAwardAlert"), ATLASES, 0, 0],
    [901804, DIALOG, () => import("./JiazuBroadCastDialogue"), [...ATLASES, "res/atlas/liuzhuanyangcheng.atlas"], 0, 0],
    [901805, DIALOG, () => import("./JiazuLevelRewardAlert"), ATLASES, 0, 0],
  ],
  // Two panels of one tab: who has a guild meets it, all others the list of all.
  windowRules: {
    [GUILD]: { way: () => (isMember() ? GUILD : LIST) },
    [LIST]: { way: () => (isMember() ? GUILD : LIST) },
    2431: forMembers(2431),
    2437: forMembers(2437),
    2438: forMembers(2438),
  },
  tabs: [
    { enterFuncId: 119, label: "帮会", icon: "btn_jiazu", panels: [[GUILD], [LIST, "jiazu_jointRP"]] },
    {
      enterFuncId: 85030,
      label: "大厅",
      icon: "btn_jiazu_dating",
      panels: [[2431, "jiazu_shenpilistRP", "rp_jiazu_level", "jiazu_six_karma"]],
    },
    {
      enterFuncId: 85030,
      label: "捐献",
      icon: "btn_jiazu_juanxian",
      panels: [[2438, "rp_jiazu_juanxian", "rp_jiazu_juanxian_reward"]],
    },
    { enterFuncId: 85030, label: "排行", icon: "btn_jiazu_paihang", panels: [[901802]] },
    {
      enterFuncId: 85020,
      label: "供奉",
      icon: "btn_jiazu_gongfeng",
      panels: [[2437, "rp_gongfeng_task_reward", "rp_gongfeng_week_reward"]],
    },
  ],
  // What belongs to guilds leads to this one, by which it opens.
  ways: { 457: () => 119 },
  collects: { [GUILD]: [85030, 85020, 85040] },
} satisfies Feature;
