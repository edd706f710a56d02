import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

const action = { ...goldButton, x: 5, y: 140, width: 160, height: 66 } as const;

/** What can be done with a set: its rewards to look at, and the one button that fits its state. */
export class SetStepUI extends layout(BaseView, { width: 170, height: 214 }, [
  {
    type: "Button",
    var: "prewBtn",
    skin: "elevenWarehouse/btn_jiangli.png",
    stateNum: 1,
    x: 35,
    width: 100,
    height: 100,
  },
  { type: "Image", var: "complete", skin: "common/img_common_yimanji.png", y: 124, width: 170, height: 98 },
  { ...action, var: "activeBtn", label: "激活", langCode: 373001 },
  { ...redDot, var: "activeRP", x: 149, y: 132 },
  {
    ...action,
    var: "rewardBtn",
    label: "领取奖励",
    langCode: 373002,
    child: [{ ...redDot, x: 144, y: -8, visible: true }],
  },
]) {}
