/*
 * Registers the module: its controller, its windows with the atlases they need, and the two tabs
 * that lead to them. Window classes are imported on demand, when their loader is called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { GuoqingCtrl } from "./GuoqingCtrl";

const ATLASES = ["common", "item", "cizhou", "chongwuqingdian"].map((name) => `res/atlas/${name}.atlas`);
const REFINING = ["common", "ride", "partner", "partner_star"].map((name) => `res/atlas/${name}.atlas`);
const GAINS = ["common", "jiesuan"].map((name) => `res/atlas/${name}.atlas`);

/**
 * The window ids are repeated as constants where windows are opened, for example 2877 in
 * GuoqingActivityDrawShowDialog, so change them together. The names in panels are the red points
 * that the two models register.
 */
export default {
  controllers: [() => GuoqingCtrl.instance],
  windows: [
    [902260, PANEL, () => import("./GuoqingActivityDrawView"), ATLASES, 1, 902260],
    [902261, DIALOG, () => import("./GuoqingActivityDrawShowDialog"), ATLASES, 0, 0],
    [2875, DIALOG, () => import("./GuoqingActivityUpDialog"), ATLASES, 0, 0],
    [2877, DIALOG, () => import("./FeedingGains"), GAINS, 0, 0],
    [2871, DIALOG, () => import("./GuoqingSkillDialog"), ATLASES, 0, 0],
    [902265, PANEL, () => import("./GuoqingSkinView"), REFINING, 1, 902265],
    [2878, DIALOG, () => import("./GuoqingActivityDrawHistoryDialog"), ATLASES, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: 902271,
      label: "灵宠",
      icon: "btn_lingchongqingdian",
      panels: [[902260, "guoqingTargetUp", "guoqingFeedRP"]],
    },
    // The last tab of the pets.
    {
      enterFuncId: 310,
      label: "炼化",
      icon: "btn_chongwulianhua",
      panels: [[902265, "petLevelUp", "petDanyao"]],
      place: 9,
    },
  ],
} satisfies Feature;
