/*
 * Lays out the closing dialog: a heading, two alternative explanations, the place for the rewards
 * and the confirm button.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogHint, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const text = { type: "Text", width: 661, height: 34, align: "center", valign: "middle", fontSize: 24 } as const;

/**
 * The two explanations share y 96, so they can't be shown together. spAward marks the middle at x
 * 330, and KunLunResultAlert shifts its list left by half its width: a full row of 424 runs from
 * 118 to 542. The button's label is overwritten by the first tick.
 */
export class KunLunResultAlertUI extends layout(BaseDialog, { width: 661, height: 560 }, [
  {
    type: "Image",
    var: "bgImg",
    skin: "common/panel_common_tanchuang.png",
    sizeGrid: "85,50,53,50",
    width: 661,
    height: 560,
    mouseEnabled: true,
  },
  { type: "Image", skin: "jiesuan/font_gongxihuodei.png", x: 180, y: -36, width: 300, height: 110 },
  {
    ...text,
    var: "overText",
    text: "本次活动结束，即将退出场景。获得的奖励如下：",
    langCode: 599001,
    y: 96,
    color: "#b8bfc9",
    visible: false,
  },
  {
    ...text,
    var: "upperText",
    text: "本次时间已达上限，即将退出场景。获得的奖励如下：",
    langCode: 599002,
    y: 96,
    color: "#b8bfc9",
    visible: false,
  },
  { ...text, text: "获得奖励", langCode: 599003, y: 136, fontSize: 28, bold: true, color: "#ffd592" },
  { type: "Sprite", var: "spAward", x: 330, y: 186 },
  { ...goldButton, var: "okBtn", label: "确定(10)", x: 230, y: 450 },
  { ...dialogHint, text: "点击空白处退出", langCode: 599005, x: 130, y: 576, width: 400 },
]) {}
