/*
 * Lays out a small invitation window with a name, a wrapped message, a confirm button and a
 * checkbox to stop further prompts. It builds on BaseView, not on BaseDialog as the other alerts
 * do, and so draws its own background.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, goldButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { body, heading } from "./parts";

/**
 * The title picture starts at y -26 and straddles the top edge. The button ends at 190 + 62 = 252,
 * six pixels above the checkbox, so neither can grow without moving the other.
 */
export class FactionAutoInviteViewUI extends layout(BaseView, { width: 520, height: 300 }, [
  {
    type: "Image",
    skin: "common/tips_common_bg2.png",
    sizeGrid: "60,60,60,60",
    width: 520,
    height: 300,
    mouseEnabled: true,
  },
  { type: "Image", skin: "faction/title_xm_rmyq.png", x: 135, y: -26, width: 250, height: 64 },
  { ...dialogClose, x: 476, y: -14 },
  { ...heading, var: "nameTxt", x: 40, y: 50, width: 440, align: "center" },
  { ...body, var: "contentTxt", x: 40, y: 92, width: 440, height: 90, align: "center", wordWrap: true, leading: 6 },
  { ...goldButton, var: "okBtn", label: "确定", x: 170, y: 190, width: 180, height: 62 },
  {
    type: "CheckBox",
    var: "muteBox",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 196,
    y: 258,
    width: 30,
    height: 30,
    label: "不再提示",
    labelSize: 20,
    labelColors: "#b8bfc9",
  },
]) {}
