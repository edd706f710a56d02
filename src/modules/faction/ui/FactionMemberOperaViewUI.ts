/*
 * Lays out a small menu of actions on one member, with VIP mark and name on top and four button
 * slots below.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { body, strong } from "./parts";

const WIDTH = 320;
/**
 * Exported so that code outside the layout can place buttons from here down; the name row above
 * ends near y 96.
 */
export const FIRST_BUTTON = 138;
/**
 * An x of 60 centres the 200 wide button in 320.
 */
const action = { ...goldButton, x: 60, width: 200, height: 46, labelSize: 24 } as const;

/**
 * No y or label is given here for the four buttons, so they need both before they are shown. The
 * background is named so that its height can follow the number of buttons.
 */
export class FactionMemberOperaViewUI extends layout(BaseDialog, { width: WIDTH, height: 400 }, [
  {
    type: "Image",
    var: "bgImg",
    skin: "common/tips_common_bg2.png",
    sizeGrid: "60,60,60,60",
    width: WIDTH,
    height: 400,
    mouseEnabled: true,
  },
  { ...dialogClose, x: WIDTH - 44, y: -12 },
  { ...body, text: "对以下玩家进行管理", y: 22, width: WIDTH, align: "center" },
  { type: "Image", var: "vipImg", x: 34, y: 62, width: 130, height: 48, scaleX: 0.7, scaleY: 0.7 },
  { type: "FontClip", var: "vipNum", x: 100, y: 71, scaleX: 0.45, scaleY: 0.45 },
  { ...strong, var: "nameTxt", x: 134, y: 64, width: 176 },
  { ...action, var: "btn0" },
  { ...action, var: "btn1" },
  { ...action, var: "btn2" },
  { ...action, var: "btn3" },
]) {}
