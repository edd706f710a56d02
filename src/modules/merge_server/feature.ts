/*
 * Describes the activities of merged servers as data: the controller, the windows with the atlases
 * they name, and the tabs that lead to them. Panels are given as import functions, so listing them
 * here loads none of their modules. Tabs refer to windows by number, so a number changed in one
 * table has to change in the other.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { MergeCtrl } from "./MergeCtrl";

/**
 * All six tabs hang on this one function number, which is also the number of the challenge window.
 */
const ENTRY = 902460;
const atlas = (name: string): string => `res/atlas/${name}.atlas`;
const ATLASES = ["common", "item", "merge_server", "top"].map(atlas);
/**
 * The milestone cells of MergeFamilyRewardItemUI take skins from these two atlases, so the
 * challenge window lists them besides the common ones.
 */
const MILESTONES = ["hefuhuodong", "longmaixunbao"].map(atlas);

/**
 * 902461 and 902462 load the same panel module, so a change to MergeFamilyRankPanel reaches both
 * windows.
 */
export default {
  controllers: [() => MergeCtrl.instance],
  windows: [
    [902460, PANEL, () => import("./MergeFamilyChallengePanel"), [...ATLASES, ...MILESTONES], 1, 902474],
    [902461, PANEL, () => import("./MergeFamilyRankPanel"), ATLASES, 1, 902461],
    [902462, PANEL, () => import("./MergeFamilyRankPanel"), ATLASES, 1, 902462],
    [769, PANEL, () => import("./MergeXunBaoPanel"), ATLASES, 1, 902468],
    [902469, PANEL, () => import("./MergeXunBaoRankPanel"), [...ATLASES, "res/atlas/top.atlas"], 1, 902469],
    [902473, PANEL, () => import("./MergeXunBaoRebatePage"), ATLASES, 1, 902473],
    [773, PANEL, () => import("./MergeTurnPanel"), ATLASES, 1, 902470],
    [902471, DIALOG, () => import("./MergeTurnWishAlert"), ATLASES, 0, 0],
    [902472, PANEL, () => import("./MergeGiftPage"), ATLASES, 1, 902472],
    [902467, PANEL, () => import("../activity_newserver/FundPage"), ATLASES, 1, 902467],
  ],
  tabs: [
    {
      enterFuncId: ENTRY,
      label: "挑战",
      icon: "btn_hefutiaozhan",
      place: -1,
      panels: [[902460, "mergeChallengeRP"], [902461], [902462]],
    },
    {
      enterFuncId: ENTRY,
      label: "寻宝",
      icon: "btn_hefuxunbao",
      panels: [[769, "mergeXunBaoRP"], [902473, "mergeRebateRP"], [902469]],
    },
    { enterFuncId: ENTRY, label: "转盘", icon: "btn_hefuzhuanpan", panels: [[773]] },
    { enterFuncId: ENTRY, label: "礼包", icon: "btn_hefulibao", panels: [[902472, "mergeGiftRP"]], place: 1 },
    {
      enterFuncId: ENTRY,
      label: "充值",
      icon: "btn_leichong",
      place: 1,
      panels: [
        [902463, "mergeTotalRP"],
        [902464, "mergeSingleRP"],
        [902465, "mergeCostRP"],
        [902466, "mergeContinueRP"],
      ],
    },
    { enterFuncId: ENTRY, label: "投资", icon: "btn_hefutouzi", panels: [[902467, "mergeInvestRP"]], place: 2 },
  ],
} satisfies Feature;
