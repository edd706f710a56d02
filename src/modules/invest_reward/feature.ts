/*
 * Describes the investments as data: three windows gathered in one tab. All of them load the same
 * panel class, which finds its plan by the window id, so ids and red points here must agree with
 * `PLANS`.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { InvestRewardCtrl } from "./InvestRewardCtrl";

const ATLASES = ["common", "item", "shangyehua"].map((name) => `res/atlas/${name}.atlas`);
const view = () => import("./InvestLoginPanel");

export default {
  controllers: [() => InvestRewardCtrl.instance],
  windows: [
    [174, PANEL, view, ATLASES, 1, 902141],
    [175, PANEL, view, ATLASES, 1, 902142],
    [176, PANEL, view, ATLASES, 1, 902143],
  ],
  tabs: [
    {
      enterFuncId: 902150,
      label: "投资",
      icon: "btn_touzi",
      place: 4,
      panels: [
        [174, "investLoginRP"],
        [175, "investRecruitRP"],
        [176, "investGrowthRP"],
      ],
    },
  ],
} satisfies Feature;
