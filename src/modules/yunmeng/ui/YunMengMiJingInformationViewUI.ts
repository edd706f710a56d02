/*
 * Lays out the small panel with the realm's clock, the remaining times and the link to the
 * rewards.
 */
import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../../main/MainPanel";
import { onWorld } from "../../zhandou/ui/listParts";

/**
 * As wide as the panel, so centred text falls in its middle.
 */
const row = { ...onWorld, width: 155, height: 28, align: "center", fontSize: 20 } as const;

/**
 * The icon, drawNum and addBtn get no x here, because showTimes works it out from the width of the
 * number. getBtn is a label that serves as a button, so it turns the mouse on.
 */
export class YunMengMiJingInformationViewUI extends layout(
  MainPanel,
  { width: 155, height: 200, right: 7, bottom: 465 },
  [
    { type: "Image", skin: "zhujiemian/img_zhandou_heidi.png", width: 155, height: 200, sizeGrid: "12,40,12,40" },
    { ...row, text: "剩余时间:", y: 8, color: "#ffe9b8" },
    { ...row, var: "timeText", y: 36, color: "#ffffff" },
    { ...row, var: "Text1", text: "云梦秘令:", y: 72, color: "#ffe9b8" },
    { type: "Image", var: "img1", skin: "zhujiemian/icon_zhandou_tili.png", y: 100, width: 32, height: 32 },
    { ...onWorld, type: "Label", var: "drawNum", y: 102, height: 28, fontSize: 22 },
    { type: "Button", var: "addBtn", skin: "common/btn_common_jia.png", stateNum: 1, y: 100, width: 32, height: 32 },
    {
      ...row,
      type: "Label",
      var: "getBtn",
      text: "获得奖励",
      y: 150,
      height: 36,
      underline: true,
      color: "#2be45c",
      mouseEnabled: true,
    },
  ],
) {}
