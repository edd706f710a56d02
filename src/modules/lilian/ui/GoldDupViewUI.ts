/*
 * Lays out the page shared by the daily trials, on top of what CopyEntrance does for copies with
 * limited attempts. The middle is left to the monster and the record, and the frame below holds
 * awards, attempts and buttons. TrialPanel fills the parts by their var names, so a name changed
 * here has to change there too.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { CommonAdWidget } from "../../ride/CommonAdWidget";
import { actionFrame } from "../../ride/ui/pageParts";
import { CopyEntrance } from "../CopyEntrance";
import { attempts, merging, privileges } from "./entranceParts";

/**
 * Spread first, so that a row can override it: maxNum turns the size of 24 into 28.
 */
const line = { type: "Text", height: 34, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;

/**
 * The avatar's box sits at 360, half the width, and ignores the mouse. The record's frame and its
 * content are separate parts with the same bounds, so they must be moved together. The fee of a
 * sweep shares x 130 and a width of 200 with its place under the sweep button, and the condition,
 * hidden at first, has its own row between the attempts and the buttons.
 */
export class GoldDupViewUI extends layout(CopyEntrance, { width: 720, height: 1280 }, [
  panelGround,
  { type: "Box", var: "conAvatar", x: 360, y: 580, mouseEnabled: false },
  { type: "Text", var: "titleTxt", bold: true },
  { type: "Image", var: "imgAd", x: 150, y: 130, width: 420, height: 76 },
  { type: "Button", var: "helpBtn", skin: "common/btn_common_wenhao.png", x: 632, y: 136, width: 56, height: 56 },
  { type: CommonAdWidget, var: "commonAd", x: 24, y: 230 },
  ...privileges(230),
  {
    type: "Image",
    var: "bgRewardBox",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 180,
    y: 676,
    width: 360,
    height: 58,
  },
  {
    type: "Box",
    var: "rewardBox",
    x: 180,
    y: 676,
    width: 360,
    height: 58,
    child: [
      { ...line, var: "maxRecordText", text: "历史最高：", x: 30, y: 12 },
      { type: "Image", var: "imgRecordItem", x: 154, y: 8, width: 42, height: 42 },
      { ...line, var: "maxNum", x: 204, y: 12, fontSize: 28, bold: true, color: "#ffd592" },
    ],
  },
  { ...actionFrame, y: 752, height: 374 },
  { ...line, text: "奖励预览", x: 260, y: 768, width: 200, align: "center", color: "#ffd592" },
  { type: "Box", var: "spAward", x: 60, y: 808, width: 600, height: 99 },
  ...attempts(926),
  { ...line, var: "openConditionText", x: 60, y: 964, width: 600, align: "center", color: "#ef432c", visible: false },
  { ...jadeButton, var: "saodangBtn", label: "扫荡", x: 130, y: 1004 },
  { ...goldButton, var: "challengeBtn", label: "挑战", x: 390, y: 1004 },
  { ...line, var: "sweepTxt", x: 130, y: 1082, width: 200, align: "center", fontSize: 20 },
  merging,
]) {}
